using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>
/// A graphic that is painted once into a picture, which is then drawn in each frame. This is faster for shapes that take long to
/// paint, such as blurs. The picture is painted again when the node's size, the canvas's scale or the look changes. Colour,
/// material and fading are applied to the finished picture.
/// </summary>
public abstract class CachedGraphic : Graphic
{
    private const float MostPixels = 4096;

    private PictureCache.Entry? picture;
    private object? look;

    /// <summary>
    /// Everything that <see cref="Paint"/> depends on besides the size, for example as a tuple or record. Graphics of the same
    /// class with equal looks share one picture. If null, the graphic has a picture of its own.
    /// </summary>
    protected virtual object? Look => null;

    /// <summary>Marks the picture as outdated, so that it is painted again. Call this when the look has changed.</summary>
    protected void Repaint()
    {
        picture = null;
        look = null;
    }

    /// <summary>Sets the field of a property. If the value is new, the graphic is painted again.</summary>
    protected void Repaint<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Repaint();
    }

    /// <summary>
    /// Paints the graphic. The origin is the top left corner of the area, and y grows downwards. The graphic may reach beyond the
    /// area by up to <see cref="Graphic.Bleed"/>.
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
