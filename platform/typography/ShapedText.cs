using System.Globalization;
using System.Text;

namespace Tessary.Platform.Typography;

/// <summary>
/// A text that was converted to glyphs. All lengths are relative to the font size, so one object can be used for any font size.
/// </summary>
public sealed class ShapedText
{
    private readonly float[] advances;

    /// <param name="text">The text. Can contain tags if <paramref name="rich"/> is true.</param>
    /// <param name="font">The font of all characters that are not in a <c>&lt;b&gt;</c> tag.</param>
    /// <param name="size">The font size. Needed only to convert the sizes in tags to relative sizes.</param>
    /// <param name="rich">Whether to apply formatting tags. See <see cref="RichText"/>.</param>
    /// <param name="tracking">Additional space between letters, as a fraction of the font size.</param>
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

    /// <summary>The text without its tags. All character indices refer to this text.</summary>
    public string Plain { get; }

    internal List<CharacterStyle> Styles { get; }

    internal List<Glyph> Glyphs { get; }

    /// <summary>
    /// Returns the width of a part of the text at a font size. The character at <paramref name="end"/> is not included.
    /// </summary>
    public float WidthOf(int start, int end, float size)
    {
        var sum = 0f;
        for (var i = start; i < end; i++)
            sum += advances[i];
        return sum * size;
    }

    /// <summary>Breaks the text into lines, and returns the size of all lines together.</summary>
    /// <param name="size">The font size.</param>
    /// <param name="width">The maximum width of a line. If it is infinite, lines break only at line feeds.</param>
    /// <param name="spacing">The distance between lines, as a multiple of the usual distance.</param>
    /// <param name="lines">The list for the lines, whose old content is removed. Afterwards, it has at least one line.</param>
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

    /// <summary>Whether a line can begin at this character without cutting a word.</summary>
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
