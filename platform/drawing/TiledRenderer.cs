using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// Fills a rectangle of the world with copies of a sprite, side by side. The anchor of one copy lies on the node.
/// </summary>
public sealed class TiledRenderer : StillRenderer
{
    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>The rectangle to fill, in local coordinates.</summary>
    public Rect Area
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    public override Rect LocalBounds => Area;

    protected override void DrawStill(Painter painter, Color tint)
    {
        if (Sprite is { Bounds: var tile })
            painter.Tile(
                Sprite.Texture, Sprite.Source, Area.ToSkia(), new SKRect(tile.XMin, tile.YMax, tile.XMax, tile.YMin), tint);
    }
}
