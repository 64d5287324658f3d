using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Pixels in memory that all cores paint together. What is drawn is noted down first, and then each core paints bands of it.
/// While the others are busy, it is drawn at once.
/// </summary>
public sealed class BandedSurface : IDisposable
{
    private const int BandHeight = 72;

    private readonly SKPictureRecorder recorder = new();
    private readonly SKSurface whole;
    private readonly SKSurface[] surfaces;
    private readonly SKCanvas[] bands;
    private readonly SKRect area;

    /// <param name="format">The size and kind of the pixels.</param>
    /// <param name="pixels">Where they are, and stay until this is disposed.</param>
    /// <param name="rowBytes">From one row to the next.</param>
    public BandedSurface(SKImageInfo format, nint pixels, int rowBytes)
    {
        area = SKRect.Create(format.Width, format.Height);
        whole = SKSurface.Create(format, pixels, rowBytes);
        surfaces = new SKSurface[(format.Height + BandHeight - 1) / BandHeight];
        for (var i = 0; i < surfaces.Length; i++)
        {
            var top = i * BandHeight;
            var band = format with { Height = Math.Min(BandHeight, format.Height - top) };
            surfaces[i] = SKSurface.Create(band, pixels + (nint)top * rowBytes, rowBytes);
            surfaces[i].Canvas.Translate(0, -top);
        }

        bands = Array.ConvertAll(surfaces, surface => surface.Canvas);
    }

    /// <summary>Returns once everything is painted, even if drawing threw half-way.</summary>
    public void Draw(Action<SKCanvas> draw)
    {
        if (!PaintingJob.FindsHelp)
        {
            DrawAlone(draw);
            return;
        }

        try
        {
            draw(recorder.BeginRecording(area));
        }
        finally
        {
            using var drawing = recorder.EndRecording();
            PaintingJob.Paint(bands.Length, band =>
            {
                var depth = bands[band].Save();
                drawing.Playback(bands[band]);
                bands[band].RestoreToCount(depth);
            });
        }
    }

    public void Dispose()
    {
        foreach (var surface in surfaces)
            surface.Dispose();
        whole.Dispose();
        recorder.Dispose();
    }

    private void DrawAlone(Action<SKCanvas> draw)
    {
        var canvas = whole.Canvas;
        var depth = canvas.Save();
        try
        {
            draw(canvas);
        }
        finally
        {
            canvas.RestoreToCount(depth);
        }
    }
}
