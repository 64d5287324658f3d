using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tessary.Platform.Typography;

/// <summary>
/// Collects glyphs with their positions in Skia's text blobs, which can be drawn many times. Only a new colour begins a new blob.
/// </summary>
internal sealed class GlyphRuns : IDisposable
{
    private readonly SKTextBlobBuilder builder = new();
    private readonly List<(SKTextBlob, Color?)> blobs = [];
    private readonly List<ushort> ids = [];
    private readonly List<SKPoint> places = [];
    private (Typeface? Face, float Size, Color? Color) run;

    /// <summary>Adds a glyph at the pen's position, and moves the pen to the position of the next glyph.</summary>
    public void Add(Glyph glyph, float size, Color? color, ref Vector2 pen)
    {
        if (run != (glyph.Face, size, color))
            EndRun(endBlob: color != run.Color);
        run = (glyph.Face, size, color);
        ids.Add(glyph.Id);
        places.Add(pen + glyph.Offset * size);
        pen.X += glyph.Advance * size;
    }

    public List<(SKTextBlob, Color?)> Finish()
    {
        EndRun(endBlob: true);
        return blobs;
    }

    public void Dispose() => builder.Dispose();

    private void EndRun(bool endBlob)
    {
        run.Face?.AddRun(builder, run.Size, CollectionsMarshal.AsSpan(ids), CollectionsMarshal.AsSpan(places));
        ids.Clear();
        places.Clear();
        if (endBlob && builder.Build() is { } blob)
            blobs.Add((blob, run.Color));
    }
}
