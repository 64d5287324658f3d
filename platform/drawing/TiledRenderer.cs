using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Covers a rectangle of the world with copies of a sprite, one of them anchored on the node.</summary>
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

    /// <summary>The covered rectangle, in local coordinates; only what can be seen of it costs anything.</summary>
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
