using System.Globalization;
using System.Text;

namespace Tessary.Platform.Typography;

/// <summary>A text turned into glyphs. It is measured in ems, so one shaping serves every size and width.</summary>
public sealed class ShapedText
{
    private readonly float[] advances;

    /// <param name="text">With tags if it is rich.</param>
    /// <param name="font">The font outside any tag.</param>
    /// <param name="size">The size that size tags are relative to.</param>
    /// <param name="rich">Whether tags count; see <see cref="RichText"/>.</param>
    /// <param name="tracking">Moves letters apart, in ems.</param>
    public ShapedText(string text, Font font, float size, bool rich = true, float tracking = 0)
    {
        Styles = new List<CharacterStyle>(text.Length);
        Glyphs = new List<Glyph>(text.Length);
        text = text.Contains('\r') ? text.ReplaceLineEndings("\n") : text;
        text = text.Replace('\t', ' ');
        Plain = rich && text.Contains('<') ? RichText.Parse(text, font, size, Styles) : text;
        while (Styles.Count < Plain.Length)
            Styles.Add(new CharacterStyle(font, 1, null));
        Shape();
        for (var i = 0; tracking != 0 && i < Glyphs.Count; i++)
            Glyphs[i] = Glyphs[i] with { Advance = Glyphs[i].Advance + (Glyphs[i].Advance > 0 ? tracking : 0) };
        advances = new float[Plain.Length];
        foreach (var glyph in Glyphs)
            advances[glyph.Character] += glyph.Advance * Styles[glyph.Character].Scale;
    }

    /// <summary>The text without its tags; all indices count its characters.</summary>
    public string Plain { get; }

    internal List<CharacterStyle> Styles { get; }

    internal List<Glyph> Glyphs { get; }

    /// <summary>The width of the characters from start to before end, at that type size.</summary>
    public float WidthOf(int start, int end, float size)
    {
        var sum = 0f;
        for (var i = start; i < end; i++)
            sum += advances[i];
        return sum * size;
    }

    /// <summary>Replaces the list's content with the lines at that size and width; returns the size of them all.</summary>
    /// <param name="size">The type size.</param>
    /// <param name="width">Infinite to break at line feeds alone.</param>
    /// <param name="spacing">The distance of lines, 1 being the usual.</param>
    /// <param name="lines">There is always at least one.</param>
    public Vector2 Break(float size, float width, float spacing, List<TextLine> lines)
    {
        lines.Clear();
        var extent = Vector2.Zero;
        var top = 0f;
        for (var start = 0; start <= Plain.Length;)
        {
            var (end, next) = FindLineEnd(start, (width + 0.01f) / size);
            var scale = end > start ? 0 : 1f;
            for (var i = start; i < end; i++)
                scale = Math.Max(scale, Styles[i].Scale);
            var line = new TextLine(start, end, WidthOf(start, end, size), size * scale) { Top = top };
            lines.Add(line);
            extent = new Vector2(Math.Max(extent.X, line.Width), top + line.Height);
            top += line.Height * spacing;
            start = next;
        }

        return extent;
    }

    /// <summary>Whether a line may begin at that character without cutting a word.</summary>
    internal bool IsBreak(int index) => index == 0 || Plain[index - 1] == '\n' || (Plain[index] != ' '
        && (Plain[index - 1] is ' ' or '\u200B'
            || (Plain[index - 1] is '-' or '–' or '—' && index > 1 && char.IsLetter(Plain[index - 2]))
            || IsIdeograph(Plain[index])));

    private static bool IsIdeograph(char character) => character is >= '\u3040' and <= '\u9FFF';

    private (int End, int Next) FindLineEnd(int start, float ems)
    {
        var used = 0f;
        var lastBreak = start;
        for (var i = start; i < Plain.Length; i++)
        {
            if (Plain[i] == '\n')
                return (i, i + 1);
            if (IsBreak(i))
                lastBreak = i;
            used += advances[i];
            if (used <= ems || i == start || Plain[i] == ' ' || advances[i] == 0)
                continue;
            var next = lastBreak > start ? lastBreak : i;
            return (start + Plain.AsSpan(start, next - start).TrimEnd(' ').Length, next);
        }

        return (Plain.Length, Plain.Length + 1);
    }

    private void Shape()
    {
        Typeface? face = null;
        var start = 0;
        for (var i = 0; i < Plain.Length;)
        {
            Rune.DecodeFromUtf16(Plain.AsSpan(i), out var rune, out var length);
            var joins = Rune.GetUnicodeCategory(rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format;
            var wanted = rune.Value == '\n' ? null : joins && face is not null ? face : Styles[i].Font.FaceFor(rune.Value);
            if (wanted != face)
            {
                face?.Shape(Plain, start, i, Glyphs);
                face = wanted;
                start = i;
            }

            i += length;
        }

        face?.Shape(Plain, start, Plain.Length, Glyphs);
    }
}
