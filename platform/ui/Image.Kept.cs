using SkiaSharp;

namespace Tessary.Platform.Ui;

// Without a graphics card, stretching a picture costs several times as much as copying it. So one whose size on the screen holds
// still is stretched once, and copied from then on.
public partial class Image
{
    private const float MostPixels = 4096;

    private PictureCache.Entry? kept;
    private (Sprite Sprite, bool IsSliced, Vector2 Pixels) lastDrawn;

    private void DrawSprite(Painter painter, Sprite sprite, SKRect area, bool isSliced)
    {
        if (painter.PixelsOf(area) is { } box && HoldsStill((sprite, isSliced, new Vector2(box.Width, box.Height))))
        {
            kept = kept is { Texture.IsDisposed: false } ? kept : Find(area);
            kept.LastUsed = Time.Frame;
            painter.Copy(kept.Texture, new Vector2(box.Left, box.Top), Color);
        }
        else if (isSliced)
        {
            DrawSlices(painter, sprite, area, Color);
        }
        else
        {
            painter.Draw(sprite, area, Color);
        }
    }

    private bool HoldsStill((Sprite Sprite, bool IsSliced, Vector2 Pixels) drawn)
    {
        if (drawn == lastDrawn)
            return !drawn.Sprite.Texture.IsDisposed && Math.Min(drawn.Pixels.X, drawn.Pixels.Y) >= 1 && Math.Max(drawn.Pixels.X, drawn.Pixels.Y) <= MostPixels;
        (lastDrawn, kept) = (drawn, null);
        return false;
    }

    private PictureCache.Entry Find(SKRect area)
    {
        var (sprite, isSliced, size) = lastDrawn;
        var key = new PictureCache.Key(typeof(Image), (sprite, isSliced), size, 1);
        var cache = Stage.Get<PictureCache>();
        return cache.Find(key) ?? cache.Add(key, Texture.Paint((int)size.X, (int)size.Y, canvas =>
        {
            using var painter = new Painter();
            painter.Begin(canvas, size);
            (painter.Snaps, painter.View) = (true, Matrix3x2.CreateScale(size / new Vector2(area.Width, area.Height)));
            painter.SetLook(null, 1);
            painter.Enter(Matrix3x2.Identity, new Rect(0, 0, area.Width, area.Height));
            if (isSliced)
                DrawSlices(painter, sprite, area, Color.White);
            else
                painter.Draw(sprite, area, Color.White);
            painter.End();
        }));
    }
}
