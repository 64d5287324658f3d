using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>Covers a rectangle of the world with copies of a sprite, one of them anchored on the node.</summary>
public sealed class TiledRenderer : WorldRenderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>What is covered, in the node's space.</summary>
    public Rect Area { get; set; }

    public override Rect LocalBounds => Area;

    protected override void Draw(Painter painter)
    {
        if (Sprite is { Bounds: var tile })
            painter.Tile(
                Sprite.Texture, Sprite.Source, Area.ToSkia(), new SKRect(tile.XMin, tile.YMax, tile.XMax, tile.YMin), Color);
    }
}
