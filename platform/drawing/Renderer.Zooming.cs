using SkiaSharp;

namespace Tessary.Platform.Drawing;

// Without a graphics card, scaling every picture anew for each frame of a zoom costs several times as much as copying it. So what
// the cameras see is drawn at the size it had before the zoom, for which there are copies, and stretched as a whole. Most of it
// stays as it was in the last frame.
public sealed partial class Renderer
{
    /// <summary>The largest factor by which a zoom enlarges or shrinks what is drawn at the old scale.</summary>
    private const float MostStretch = 1.4f;

    private float restingScale;
    private (float Scale, Vector2 Size) last;
    private ZoomSheet? sheet;

    /// <summary>How far to stretch what the cameras see: 1 unless they are all zooming alike and not yet far.</summary>
    private float FindStretch(SKCanvas canvas)
    {
        var scale = CommonScale();
        var size = stage.ScreenSize;

        // A jump to a very different scale does not count as a zoom. Pictures at the old scale would be useless after the jump.
        var isZooming = scale != last.Scale && IsSmall(scale / last.Scale) && size == last.Size && Backdrop is null
            && canvas.Context is null && stage.DecodesAhead;
        last = (scale, size);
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

            // Draws one pixel more on each side, because stretching mixes the edge with the next pixel. Also draws whole tiles of
            // the change map: a tile is painted again only if its content changes, not if the cameras see more of it.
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

    // The scale of all cameras; 0 if they differ.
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
