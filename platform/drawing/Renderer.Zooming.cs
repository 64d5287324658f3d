using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, scaling every picture anew for each frame of a zoom costs several times as much as copying it. So what
// the cameras see is drawn at the size it had before the zoom, for which there are copies, and stretched as a whole.
public sealed partial class Renderer
{
    private const float MostStretch = 1.4f;

    private float restingScale;
    private (float Scale, Vector2 Size) last;
    private (SKBitmap Pixels, BandedSurface Surface)? sheet;

    /// <summary>How far to stretch what the cameras see: 1 unless they are all zooming alike and not yet far.</summary>
    private float FindStretch(SKCanvas canvas)
    {
        var (scale, size) = (CommonScale(), stage.ScreenSize);
        var isZooming = scale != last.Scale && size == last.Size && Backdrop is null && canvas.Context is null
            && stage.DecodesAhead;
        last = (scale, size);
        if (!isZooming)
        {
            restingScale = scale;
            ReleaseSheet();
        }

        var stretch = scale / restingScale;
        return stretch is > 1 / MostStretch and < MostStretch ? stretch : 1;
    }

    private void DrawStretched(SKCanvas canvas, Vector2 size, Vector2 seen)
    {
        // Copies lie on whole pixels. With a margin up to the next one, they don't tremble while they grow.
        var origin = seen / 2 - cameras[0].Node.Position * new Vector2(restingScale, -restingScale);
        var margin = Vector2.Round(origin) + Vector2.One - origin;
        var (pixels, surface) = sheet ??= MakeSheet(size * MostStretch);
        surface.Draw(canvas =>
        {
            canvas.ClipRect(SKRect.Create(seen.X + 2 * margin.X, seen.Y + 2 * margin.Y));
            canvas.Clear(Background.ToSkia());
            painter.Begin(canvas, seen + 2 * margin, isPart: true);
            try
            {
                Render(Cameras, seen + 2 * margin, restingScale);
            }
            finally
            {
                painter.End();
            }
        });
        using var view = pixels.PeekPixels();
        using var image = SKImage.FromPixels(view);
        canvas.DrawImage(
            image, SKRect.Create(margin.X, margin.Y, seen.X, seen.Y), SKRect.Create(size.X, size.Y),
            new SKSamplingOptions(SKFilterMode.Linear));
    }

    // 0 if they differ.
    private float CommonScale()
    {
        var scale = cameras.Count == 0 ? 0 : cameras[0].PixelsPerUnit;
        foreach (var camera in cameras)
        {
            if (camera.PixelsPerUnit != scale)
                return 0;
        }

        return scale;
    }

    private static (SKBitmap Pixels, BandedSurface Surface) MakeSheet(Vector2 size)
    {
        var pixels = new SKBitmap((int)size.X + 4, (int)size.Y + 4, isOpaque: true);
        return (pixels, new BandedSurface(pixels.Info, pixels.GetPixels(), pixels.RowBytes));
    }

    private void ReleaseSheet()
    {
        sheet?.Surface.Dispose();
        sheet?.Pixels.Dispose();
        sheet = null;
    }
}
