using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Typography;

/// <summary>
/// A text that is laid out in a box and can be drawn many times. Coordinates start at the top left, and y grows downwards.
/// </summary>
public sealed class TextLayout : IDisposable
{
    private const float LeastWidth = 0.6f;

    private readonly List<TextLine> lines = [];
    private readonly ShapedText? ellipsis;
    private List<(SKTextBlob Blob, Color? Color)>? blobs;

    public TextLayout(ShapedText text, TextFormat format, Vector2 box)
    {
        Text = text;
        Size = format.Size;
        var width = format.Wrap ? box.X : float.PositiveInfinity;
        var extent = text.Break(Size, width, format.LineSpacing, lines);
        while (Size > format.SmallestSize && !Fits(extent, box))
        {
            Size = Math.Max(Size - Math.Max(Size / 24, 0.5f), format.SmallestSize.Value);
            extent = text.Break(Size, width, format.LineSpacing, lines);
        }

        var share = format.Alignment.FromTopLeft();
        if (lines.Count > 1 && float.IsFinite(width) && share.X is > 0 and < 1)
            BalanceLines(width, format.LineSpacing);
        else if (!format.IsBeingTyped && EndsInOneWord())
            AvoidLoneWord(width, format.LineSpacing);
        if (format.Ellipsis && text.Plain.Length > 0)
            ellipsis = Shorten(box);
        var top = (box.Y - lines[^1].Top - lines[^1].Height) * share.Y;
        foreach (ref var line in CollectionsMarshal.AsSpan(lines))
            line = line with { Left = (box.X - line.Width) * share.X, Top = line.Top + top };
        var widest = lines.Max(line => line.Width);
        Bounds = new Rect((box.X - widest) * share.X, top, widest, lines[^1].Top + lines[^1].Height - top);
    }

    public ShapedText Text { get; }

    /// <summary>The font size after shrinking the text to fit the box.</summary>
    public float Size { get; }

    /// <summary>The lines that are shown; at least one.</summary>
    public IReadOnlyList<TextLine> Lines => lines;

    /// <summary>The rectangle around the lines. The smaller y is the upper edge.</summary>
    public Rect Bounds { get; }

    /// <summary>Whether the end of the text was cut off and replaced with an ellipsis.</summary>
    public bool IsShortened => ellipsis is not null;

    /// <summary>The index of the line for a caret that stands before the character at <paramref name="index"/>.</summary>
    public int LineOf(int index)
    {
        var line = lines.Count - 1;
        while (line > 0 && lines[line].Start > index)
            line--;
        return line;
    }

    /// <summary>The x coordinate of a caret that stands before the character at <paramref name="index"/>.</summary>
    public float CaretAt(int index)
    {
        var line = lines[LineOf(index)];
        return line.Left + Text.WidthOf(line.Start, Math.Min(index, Text.Plain.Length), Size);
    }

    /// <summary>The caret position nearest to the point.</summary>
    public int IndexAt(Vector2 point)
    {
        var line = lines[Math.Max(0, lines.FindLastIndex(line => line.Top <= point.Y))];
        var x = line.Left;
        for (var i = line.Start; i < line.End; i++)
        {
            var width = Text.WidthOf(i, i + 1, Size);
            if (width > 0 && point.X < x + width / 2)
                return i;
            x += width;
        }

        return line.End;
    }

    /// <summary>Draws all glyphs with the same paint and ignores colour tags. Used for shadows and outlines.</summary>
    public void DrawPlain(Painter painter, Vector2 offset, SKPaint paint)
    {
        var outline = paint.IsStroke ? paint.StrokeWidth : 0;
        foreach (var (blob, _) in blobs ??= BuildBlobs())
        {
            var area = SKRect.Inflate(blob.Bounds, outline, outline);
            area.Offset(offset.X, offset.Y);
            painter.DrawText(blob, offset, paint, area, (blob.UniqueId, offset, outline, (uint)paint.Color));
        }
    }

    /// <summary>
    /// Draws the text in this colour. Characters with a colour tag keep their own colour, but fade with this colour's alpha.
    /// </summary>
    public void Draw(Painter painter, Color color)
    {
        foreach (var (blob, own) in blobs ??= BuildBlobs())
        {
            var look = own?.WithAlpha(own.Value.A * color.A) ?? color;
            painter.DrawText(blob, Vector2.Zero, painter.Paint(look), blob.Bounds, (blob.UniqueId, look));
        }
    }

    public void Dispose()
    {
        blobs?.ForEach(part => part.Blob.Dispose());
        blobs = null;
    }

    // Whether the lines fit the box without cutting a word. For a single line, only the letters have to fit, not the space above
    // and below them.
    private bool Fits(Vector2 extent, Vector2 box) => extent.X <= box.X + 0.02f
        && (lines.Count == 1 ? lines[0].Size : extent.Y) <= box.Y + 0.02f
        && KeepsWords();

    private bool KeepsWords() => lines.TrueForAll(line => line.Start == Text.Plain.Length || Text.IsBreak(line.Start));

    // Makes centred lines about equally long without adding a line, so that no word is left alone on the last line.
    private void BalanceLines(float width, float spacing)
    {
        var count = lines.Count;
        var narrow = 0f;
        var wide = width;
        while (wide - narrow > Size / 4)
        {
            var middle = (narrow + wide) / 2;
            var extent = Text.Break(Size, middle, spacing, lines);
            if (lines.Count > count || extent.X > middle + 0.02f || !KeepsWords())
                narrow = middle;
            else
                wide = middle;
        }

        Text.Break(Size, wide, spacing, lines);
    }

    private bool EndsInOneWord()
    {
        var (start, end) = (lines[^1].Start, lines[^1].End);
        if (lines.Count == 1 || start == end || Text.Plain[start - 1] == '\n')
            return false;
        while (++start < end)
        {
            if (Text.IsBreak(start))
                return false;
        }

        return true;
    }

    // Breaks the lines a little earlier, so that the last word is not alone on its line.
    private void AvoidLoneWord(float width, float spacing)
    {
        var count = lines.Count;
        for (var narrower = width - Size / 2; narrower > width * LeastWidth; narrower -= Size / 2)
        {
            Text.Break(Size, narrower, spacing, lines);
            if (lines.Count > count || !KeepsWords())
                break;
            if (!EndsInOneWord())
                return;
        }

        Text.Break(Size, width, spacing, lines);
    }

    private ShapedText? Shorten(Vector2 box)
    {
        var kept = Math.Max(1, lines.FindLastIndex(line => line.Top + line.Height <= box.Y + 0.02f) + 1);
        if (lines.FindIndex(0, kept, line => line.Width > box.X + 0.02f) is >= 0 and var tooWide)
            kept = tooWide + 1;
        else if (kept == lines.Count)
            return null;
        lines.RemoveRange(kept, lines.Count - kept);
        var last = lines[^1];
        var dots = new ShapedText("…", Text.Styles[Math.Max(last.End - 1, 0)].Font, Size);
        var room = dots.WidthOf(0, 1, Size);
        var end = last.End;
        var width = last.Width;
        while (end > last.Start && (width + room > box.X || Text.Plain[end - 1] == ' '))
            width -= Text.WidthOf(--end, end + 1, Size);
        lines[^1] = last with { End = end, Width = width + room };
        return dots;
    }

    private List<(SKTextBlob, Color?)> BuildBlobs()
    {
        using var builder = new GlyphRuns();
        foreach (var line in lines)
        {
            var pen = new Vector2(line.Left, line.Baseline);
            foreach (var glyph in Text.Glyphs)
            {
                if (glyph.Character >= line.Start && glyph.Character < line.End)
                    builder.Add(glyph, Size * Text.Styles[glyph.Character].Scale, Text.Styles[glyph.Character].Color, ref pen);
            }

            if (line == lines[^1] && ellipsis is { Glyphs: [var dots, ..] })
                builder.Add(dots, Size, null, ref pen);
        }

        return builder.Finish();
    }
}
