using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// A graphic of Skia's vectors, gradients and blurs that is painted once into a picture at the screen's resolution, and again
/// only when its size or look changes. Colour, material and fading apply to the picture as a whole.
/// </summary>
public abstract class CachedGraphic : Graphic
{
    private const float MostPixels = 4096;

    private PictureCache.Entry? picture;
    private object? look;

    /// <summary>
    /// A value, such as a tuple or record, of all that <see cref="Paint"/> depends on besides the size. Graphics of one class
    /// with equal looks share their picture; with null it is not shared. It is read after each <see cref="Repaint"/>.
    /// </summary>
    protected virtual object? Look => null;

    /// <summary>Says that the look has changed.</summary>
    protected void Repaint()
    {
        picture = null;
        look = null;
    }

    /// <summary>Sets a property's field and repaints if that changed it.</summary>
    protected void Repaint<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }

    /// <summary>
    /// Paints the area, y downwards from (0, 0), and up to <see cref="Graphic.Bleed"/> beyond it. It may allocate.
    /// </summary>
    protected abstract void Paint(SKCanvas canvas, SKRect area);

    protected override void Draw(Painter painter, SKRect area)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;
        var scale = Math.Min(painter.RestingScale, MostPixels / (Math.Max(area.Width, area.Height) + 2 * Bleed));
        var size = new Vector2(MathF.Round(area.Width, 1), MathF.Round(area.Height, 1));
        var margin = MathF.Ceiling(Bleed * scale);
        if (picture is not { Texture.IsDisposed: false } || picture.Key.Size != size || picture.Key.Scale != scale)
            picture = Find(new PictureCache.Key(GetType(), look ??= Look ?? new object(), size, scale), margin);
        picture.LastUsed = Time.Frame;
        var texture = picture.Texture;
        var covered = SKRect.Create(-margin / scale, -margin / scale, texture.Width / scale, texture.Height / scale);
        painter.DrawFitted(texture, covered, Color);
    }

    private PictureCache.Entry Find(PictureCache.Key key, float margin)
    {
        var cache = Stage.Get<PictureCache>();
        var pixels = key.Size * key.Scale + new Vector2(2 * margin);
        var (width, height) = ((int)MathF.Ceiling(pixels.X), (int)MathF.Ceiling(pixels.Y));
        return cache.Find(key) ?? cache.Add(key, Texture.Paint(width, height, canvas =>
        {
            canvas.Translate(margin, margin);
            canvas.Scale(key.Scale);
            Paint(canvas, SKRect.Create(key.Size.X, key.Size.Y));
        }));
    }
}
