using SkiaSharp;

namespace Tessary.Platform.Ui;

/// <summary>Shows a whole texture, or a window onto its endless repetition.</summary>
public class RawImage : Graphic
{
    /// <summary>Null draws nothing.</summary>
    public Texture? Texture { get; set; }

    /// <summary>What is shown, in widths and heights of the texture from its bottom left; move it to scroll.</summary>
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
