using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, scaling every picture anew for each frame of a zoom costs several times as much as copying it. So
// during a zoom, the cameras' view is still drawn at the old scale, for which scaled copies of the pictures exist. The finished
// view is then stretched to the new scale. Most of the view is the same as in the last frame, and is not painted again.
public sealed partial class Renderer
{
    /// <summary>The largest factor by which the view may be stretched or shrunk during a zoom.</summary>
    private const float MostStretch = 1.4f;

    private float restingScale;
    private (float Scale, Vector2 Size, Camera? Camera) last;
    private ZoomSheet? sheet;

    /// <summary>
    /// Returns the factor by which to stretch the finished view. During a zoom, the view is still drawn at the old scale, and
    /// stretching brings it to the new one. Returns 1 if the frame must be drawn at its real scale, for example when no zoom is
    /// going on, or when the factor would exceed <see cref="MostStretch"/>.
    /// </summary>
    private float FindStretch(SKCanvas canvas)
    {
        var scale = CommonScale();
        var size = stage.ScreenSize;
        var camera = cameras.FirstOrDefault();

        // A jump to a very different scale does not count as a zoom, and neither does a change to another camera. Pictures at the
        // old scale would be useless after the jump.
        var isZooming = scale != last.Scale && IsSmall(scale / last.Scale) && (size, camera) == (last.Size, last.Camera)
            && Backdrop is null && canvas.Context is null && stage.DecodesAhead;
        last = (scale, size, camera);
        if (!isZooming)
        {
            restingScale = scale;
            ReleaseSheet();
        }

        var stretch = scale / restingScale;
        if (IsSmall(stretch))
            return stretch;
        ReleaseSheet();
        return 1;
    }

    private static bool IsSmall(float stretch) => stretch is > 1 / MostStretch and < MostStretch;

    private void DrawStretched(SKCanvas canvas, Vector2 size, Vector2 seen)
    {
        sheet ??= new ZoomSheet(size * MostStretch);
        var view = sheet.Find(cameras[0].Node.Position * new Vector2(restingScale, -restingScale), seen);
        sheet.Surface.Update((below, changes) =>
        {
            changes?.Note(SKRect.Create(sheet.Size.X, sheet.Size.Y), Background);
            below.Clear(Background.ToSkia());

            // Draws one pixel more on each side, because stretching mixes each pixel with its neighbours. `WholeTiles` enlarges
            // the area further, because a tile that was painted only in part would not be completed later.
            var needed = new Rect(view.Min - Vector2.One, view.Size + 2 * Vector2.One);
            painter.Begin(below, sheet.Size, isPart: true, changes, ChangeMap.WholeTiles(needed));
            try
            {
                Render(Cameras, needed, restingScale);
            }
            finally
            {
                painter.End();
            }
        });
        using var pixels = sheet.Pixels.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        canvas.DrawImage(image, view.ToSkia(), SKRect.Create(size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear));
    }

    // The scale that all cameras have in common; 0 if their scales differ.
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

    private void ReleaseSheet()
    {
        sheet?.Dispose();
        sheet = null;
    }
}
