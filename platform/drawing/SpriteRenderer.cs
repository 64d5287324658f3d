namespace Tessary.Platform.Drawing;

/// <summary>Shows a sprite in the world, its anchor on the node.</summary>
public class SpriteRenderer : WorldRenderer
{
    private float lastScale;

    /// <summary>None draws nothing.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Mirrors left and right around the anchor.</summary>
    public bool FlipX { get; set; }

    /// <summary>Mirrors up and down around the anchor.</summary>
    public bool FlipY { get; set; }

    public override Rect LocalBounds =>
        Sprite is null ? default : FlipX || FlipY ? Sprite.Bounds.Transformed(Mirror) : Sprite.Bounds;

    private Matrix3x2 Mirror => new(FlipX ? -1 : 1, 0, 0, FlipY ? -1 : 1, 0, 0);

    /// <summary>Whether the sprite is mostly opaque at that point of the world.</summary>
    public bool Covers(Vector2 worldPoint) =>
        Sprite?.Covers(Vector2.Transform(Node.ToLocal(worldPoint), Mirror)) == true;

    protected override void Draw(Painter painter)
    {
        var holdsStill = lastScale == painter.UprightScale && !FlipX && !FlipY;
        lastScale = painter.UprightScale;
        if (Sprite is not null && !(holdsStill && painter.TryCopy(Sprite, Color)))
            painter.DrawSprite(Sprite, Mirror, Color);
    }
}
