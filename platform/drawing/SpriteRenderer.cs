namespace Tessary.Platform.Drawing;

/// <summary>Shows a sprite in the world, its anchor on the node.</summary>
public class SpriteRenderer : WorldRenderer
{
    private float lastScale;
    private bool holdsStill;

    /// <summary>Null draws nothing.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Mirrors left and right around the anchor.</summary>
    public bool FlipX { get; set; }

    /// <summary>Mirrors up and down around the anchor.</summary>
    public bool FlipY { get; set; }

    public override Rect LocalBounds =>
        Sprite is null ? default : FlipX || FlipY ? Sprite.Bounds.Transformed(Mirror) : Sprite.Bounds;

    /// <summary>What is drawn for the <see cref="Sprite"/>.</summary>
    protected virtual Sprite? Shown => Sprite;

    /// <summary>What <see cref="FlipX"/> and <see cref="FlipY"/> do.</summary>
    protected Matrix3x2 Mirror => new(FlipX ? -1 : 1, 0, 0, FlipY ? -1 : 1, 0, 0);

    /// <summary>Whether the sprite is mostly opaque at that point of the world.</summary>
    public virtual bool Covers(Vector2 worldPoint) =>
        Shown?.Covers(Vector2.Transform(Node.ToLocal(worldPoint), Mirror)) == true;

    /// <summary>Begins to decode what was put off, since that camera will soon show it.</summary>
    public virtual void Prepare(Camera camera) => Prepare(Shown, camera);

    protected override void Draw(Painter painter)
    {
        holdsStill = lastScale == painter.UprightScale && !FlipX && !FlipY;
        lastScale = painter.UprightScale;
        if (Shown is { } shown)
            Draw(painter, shown, Vector2.Zero, Color);
    }

    /// <summary>For a subclass that shows more than one.</summary>
    protected void Prepare(Sprite? sprite, Camera camera)
    {
        if (sprite is null)
            return;
        var scale = camera.PixelsPerUnit / sprite.PixelsPerUnit;
        var view = camera.VisibleRect;

        // This is what the camera shows from so far away that half the size will do. Whatever lies outside is seen no larger soon.
        var near = new Rect(view.Center - view.Size * scale, 2 * scale * view.Size);
        sprite.Texture.Prepare(near.Overlaps(Bounds) ? scale : Math.Min(scale, 0.5f));
    }

    /// <summary>
    /// Draws a sprite with its anchor at that place, in local coordinates. For a subclass that shows more than one.
    /// </summary>
    protected void Draw(Painter painter, Sprite sprite, Vector2 place, Color tint)
    {
        if (!(holdsStill && painter.TryCopy(sprite, place, tint)))
            painter.DrawSprite(sprite, Matrix3x2.CreateTranslation(place) * Mirror, tint);
    }

    /// <summary>For a subclass whose sprite turns in steps that soon come again: it keeps a copy of each.</summary>
    protected void DrawTurning(Painter painter, Sprite sprite, in Matrix3x2 placement, Color tint)
    {
        if (!(holdsStill && painter.TryCopyTurning(sprite, placement, tint)))
            painter.DrawSprite(sprite, placement * Mirror, tint);
    }
}
