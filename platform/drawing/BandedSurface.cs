using System.Diagnostics;
using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// A picture in memory that several processor cores paint together. The drawing is recorded first. Each core then paints some
/// horizontal strips of the picture, called bands. If the other cores are busy, one core may paint everything directly instead,
/// which saves the time for the recording.
/// </summary>
public sealed class BandedSurface : IDisposable
{
    private const int BandHeight = 72;

    // How much of the picture has changed, from 0 (nothing) to 1 (everything). Above `ManyChanges`, several cores paint together.
    // Above `NearlyAll`, the whole picture is painted again.
    private const float ManyChanges = 0.25f, NearlyAll = 0.5f;

    private readonly SKPictureRecorder recorder = new();
    private readonly SKSurface whole;
    private readonly PixelCopier copier;
    private readonly SKSurface[] surfaces;
    private readonly SKCanvas[] bands;

    // `times[i]` tells how long the band with the number `order[i]` took to paint last time.
    private readonly long[] times;
    private readonly int[] order;

    private readonly SKRect area;
    private readonly List<SKRectI> everything;
    private readonly ChangeMap changes;
    private bool hasReported;

    /// <param name="format">The size and kind of the pixels.</param>
    /// <param name="pixels">The address of the first pixel. The memory must stay valid until this surface is disposed.</param>
    /// <param name="rowBytes">The number of bytes from one row to the next.</param>
    public BandedSurface(SKImageInfo format, nint pixels, int rowBytes)
    {
        area = SKRect.Create(format.Width, format.Height);
        everything = [SKRectI.Create(format.Width, format.Height)];
        changes = new ChangeMap(format.Width, format.Height);
        whole = SKSurface.Create(format, pixels, rowBytes);
        copier = new PixelCopier(format, pixels, rowBytes);
        surfaces = new SKSurface[(format.Height + BandHeight - 1) / BandHeight];
        for (var i = 0; i < surfaces.Length; i++)
        {
            var top = i * BandHeight;
            var band = format with { Height = Math.Min(BandHeight, format.Height - top) };
            surfaces[i] = SKSurface.Create(band, pixels + (nint)top * rowBytes, rowBytes);
            surfaces[i].Canvas.Translate(0, -top);
        }

        bands = Array.ConvertAll(surfaces, surface => surface.Canvas);
        times = new long[bands.Length];
        order = [.. Enumerable.Range(0, bands.Length)];
    }

    /// <summary>
    /// Whether all cores help even if little has changed. Small updates then end a little sooner, but take more processor time.
    /// </summary>
    public bool AlwaysUsesAllCores { get; init; }

    /// <summary>The areas that the last <see cref="Update"/> has changed. Valid until the next update.</summary>
    public IReadOnlyList<SKRectI> Changed => changes.Areas;

    /// <summary>
    /// Paints a drawing, and returns once all of it is painted. If <paramref name="draw"/> throws an exception, everything that
    /// was drawn before the exception is still painted.
    /// </summary>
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
            PaintTogether(drawing);
        }
    }

    /// <summary>
    /// Like <see cref="Draw"/>, but paints only the areas that differ from the last update. So no other code may change the
    /// pixels between two updates. If an exception occurs while the differences are being found, draws again without a
    /// <see cref="ChangeMap"/>, and paints everything.
    /// </summary>
    public void Update(Action<SKCanvas, ChangeMap?> draw)
    {
        try
        {
            UpdateChanges(draw);
        }
        catch (Exception exception)
        {
            changes.Failure ??= (null, exception);
        }

        if (changes.Failure is not var (source, failure))
            return;
        changes.Failure = null;
        changes.Forget();
        DrawAlone(draw, null);

        // If the component `source` has failed in `DrawAlone` too, it is disabled by now and the exception has been logged.
        if (hasReported || source is { Enabled: false })
            return;
        hasReported = true;
        Log.Exception(failure, "Finding out what has changed on the screen" + (source is null ? "" : $", at {source}"));
    }

    public void Dispose()
    {
        foreach (var surface in surfaces)
            surface.Dispose();
        whole.Dispose();
        changes.Pieces.Dispose();
        recorder.Dispose();
    }

    private void UpdateChanges(Action<SKCanvas, ChangeMap?> draw)
    {
        // While nearly everything changes and no other core has time to help, recording the drawing first would gain nothing.
        if (changes.Share > NearlyAll && !PaintingJob.FindsHelp)
        {
            DrawAlone(draw, changes);
            return;
        }

        changes.TakesPieces = true;
        try
        {
            draw(recorder.BeginRecording(area), changes);
        }
        finally
        {
            changes.TakesPieces = false;
            using var below = recorder.EndRecording();
            changes.Finish();

            // If nearly everything has changed, painting the whole picture is faster than painting many small areas.
            var pieces = changes.Pieces;
            var areas = changes.Share > NearlyAll ? everything : changes.Areas;
            if (AlwaysUsesAllCores || changes.Share > ManyChanges)
                PaintBands(band => pieces.Paint(bands[band], BandAt(band), areas, below, copier));
            else
                pieces.Paint(whole.Canvas, everything[0], areas, below, copier);
        }
    }

    private void PaintTogether(SKPicture drawing) => PaintBands(band =>
    {
        var depth = bands[band].Save();
        drawing.Playback(bands[band]);
        bands[band].RestoreToCount(depth);
    });

    // Begins with the bands that took longest last time, so that all cores finish at nearly the same time.
    private void PaintBands(Action<int> paint)
    {
        Array.Sort(times, order);
        PaintingJob.Paint(bands.Length, turn =>
        {
            var place = bands.Length - 1 - turn;
            var start = Stopwatch.GetTimestamp();
            paint(order[place]);
            times[place] = Stopwatch.GetTimestamp() - start;
        });
    }

    private SKRectI BandAt(int number)
    {
        var top = number * BandHeight;
        return new SKRectI(0, top, (int)area.Width, Math.Min(top + BandHeight, (int)area.Height));
    }

    private void DrawAlone(Action<SKCanvas, ChangeMap?> draw, ChangeMap? told)
    {
        try
        {
            DrawAlone(canvas => draw(canvas, told));
        }
        finally
        {
            told?.Finish();
        }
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
