using SkiaSharp;

namespace Tessary.Platform.Ui;

// Without a graphics card, stretching or tinting a picture takes many times as long as copying it. So while the colour of an
// image and its size on the screen stay the same, the image is painted only once and then copied in each frame.
public partial class Image
{
    private const float MostPixels = 4096;

    private PictureCache.Entry? kept;
    private (Sprite Sprite, bool IsSliced, Color Tint, Vector2 Pixels) lastDrawn;

    private void DrawSprite(Painter painter, Sprite sprite, SKRect area, bool isSliced)
    {
        if (painter.PixelsOf(area) is { } box
            && HoldsStill((sprite, isSliced, Color.WithAlpha(1), new Vector2(box.Width, box.Height)))
            && (kept is { Texture.IsDisposed: false } ? kept : kept = Find(area)) is { } entry)
        {
            entry.LastUsed = Time.Frame;

            // Keeps a small version of the sprite sheet in memory, although this image needs only the copy in `entry`. Other
            // images are likely to need the sheet soon.
            if (IsOfSheet(sprite))
                sprite.Texture.Levels.NoteDrawing(PictureLevels.FinestWhenIdle);
            painter.Copy(entry.Texture, new Vector2(box.Left, box.Top), Color.White.WithAlpha(Color.A));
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

    private bool HoldsStill((Sprite Sprite, bool IsSliced, Color Tint, Vector2 Pixels) drawn)
    {
        if (drawn == lastDrawn)
        {
            return !drawn.Sprite.Texture.IsDisposed && Math.Min(drawn.Pixels.X, drawn.Pixels.Y) >= 1
                && Math.Max(drawn.Pixels.X, drawn.Pixels.Y) <= MostPixels;
        }

        lastDrawn = drawn;
        kept = null;
        return false;
    }

    // Returns null while the sprite's texture is still being decoded.
    private PictureCache.Entry? Find(SKRect area)
    {
        var (sprite, isSliced, tint, size) = lastDrawn;
        var key = new PictureCache.Key(typeof(Image), (sprite, isSliced, tint), size, 1);
        var cache = Stage.Get<PictureCache>();
        return cache.Find(key) ?? (Paint(area) is { } painted ? cache.Add(key, painted) : null);
    }

    private Texture? Paint(SKRect area)
    {
        // Moves the area to the origin of the new texture. On the screen, the image may be centred in a larger rectangle.
        area = SKRect.Create(area.Width, area.Height);
        var (sprite, isSliced, tint, size) = lastDrawn;
        var scale = size / new Vector2(area.Width, area.Height);
        using var painter = new Painter();
        var painted = Texture.Paint((int)size.X, (int)size.Y, canvas =>
        {
            painter.Begin(canvas, size);
            painter.Snaps = true;
            painter.View = Matrix3x2.CreateScale(scale);
            painter.SetLook(null, 1);
            painter.Enter(Matrix3x2.Identity, new Rect(0, 0, area.Width, area.Height));
            if (isSliced)
                DrawSlices(painter, sprite, area, tint);
            else
                painter.Draw(sprite, area, tint);
            painter.End();
        });
        if (!painter.DrewCoarsely)
            return painted;
        painted.Dispose();
        return null;
    }
}
