using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Shows a texture or a part of it. Beyond its edges, the texture repeats endlessly.</summary>
public class RawImage : Graphic
{
    /// <summary>The texture to show. If null, nothing is drawn.</summary>
    public Texture? Texture { get; set; }

    /// <summary>
    /// The part of the texture to show. (0, 0) is the bottom left corner of the texture, and (1, 1) the top right corner. To
    /// scroll the texture, move this rectangle.
    /// </summary>
    public Rect UvRect { get; set; } = new(0, 0, 1, 1);

    protected override void Draw(Painter painter, SKRect area)
    {
        if (Texture is null || UvRect.Width <= 0 || UvRect.Height <= 0)
            return;
        var (width, height) = (area.Width / UvRect.Width, area.Height / UvRect.Height);
        var tile = SKRect.Create(-(UvRect.X % 1) * width, UvRect.YMax % 1 * height, width, height);
        painter.Tile(Texture, SKRect.Create(Texture.Width, Texture.Height), area, tile, Color);
    }
}
