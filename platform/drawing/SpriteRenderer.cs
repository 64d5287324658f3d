namespace Tessary.Platform.Drawing;

/// <summary>Shows a sprite in the world, with the sprite's anchor on the node.</summary>
public class SpriteRenderer : WorldRenderer
{
    private float lastScale;
    private bool holdsStill;

    /// <summary>The sprite to show. Null shows nothing.</summary>
    public Sprite? Sprite { get; set; }

    /// <summary>Whether left and right are swapped. The anchor stays in its place.</summary>
    public bool FlipX { get; set; }

    /// <summary>Whether top and bottom are swapped. The anchor stays in its place.</summary>
    public bool FlipY { get; set; }

    public override Rect LocalBounds =>
        Sprite is null ? default : FlipX || FlipY ? Sprite.Bounds.Transformed(Mirror) : Sprite.Bounds;

    /// <summary>
    /// The sprite that is drawn. A subclass can return another sprite than <see cref="Sprite"/>, such as a part of it.
    /// </summary>
    protected virtual Sprite? Shown => Sprite;

    /// <summary>The transformation that <see cref="FlipX"/> and <see cref="FlipY"/> cause.</summary>
    protected Matrix3x2 Mirror => new(FlipX ? -1 : 1, 0, 0, FlipY ? -1 : 1, 0, 0);

    /// <summary>Whether the sprite is mostly opaque at this point of the world.</summary>
    public virtual bool Covers(Vector2 worldPoint) =>
        Shown?.Covers(Vector2.Transform(Node.ToLocal(worldPoint), Mirror)) == true;

    /// <summary>Begins to decode this renderer's pictures, in the resolution that the camera will need to show them.</summary>
    public virtual void Prepare(Camera camera) => Prepare(Shown, camera);

    protected override void Draw(Painter painter)
    {
        holdsStill = lastScale == painter.UprightScale && !FlipX && !FlipY;
        lastScale = painter.UprightScale;
        if (Shown is { } shown)
            Draw(painter, shown, Vector2.Zero, Color);
    }

    /// <summary>
    /// Begins to decode one sprite's picture, in the resolution that the camera needs. For a subclass that shows several sprites.
    /// </summary>
    protected void Prepare(Sprite? sprite, Camera camera)
    {
        if (sprite is null)
            return;
        var scale = camera.PixelsPerUnit / sprite.PixelsPerUnit;
        var view = camera.VisibleRect;

        // Sprites outside `near` need only half the resolution for now. If the camera zooms out so far that these sprites come
        // into view, they are drawn at half their size or smaller.
        var reach = view.Size * Math.Max(2 * scale, 1);
        var near = new Rect(view.Center - reach / 2, reach);
        sprite.Texture.Prepare(near.Overlaps(Bounds) ? scale : Math.Min(scale, 0.5f));
    }

    /// <summary>
    /// Draws a sprite with its anchor at this place, in local coordinates. For a subclass that shows several sprites.
    /// </summary>
    protected void Draw(Painter painter, Sprite sprite, Vector2 place, Color tint)
    {
        if (!(holdsStill && painter.TryCopy(sprite, place, tint)))
            painter.DrawSprite(sprite, Matrix3x2.CreateTranslation(place) * Mirror, tint);
    }

    /// <summary>
    /// Draws a sprite that turns in repeating steps, such as a wheel. Keeps a copy of each step, because copying is faster than
    /// rotating.
    /// </summary>
    protected void DrawTurning(Painter painter, Sprite sprite, in Matrix3x2 placement, Color tint)
    {
        if (!(holdsStill && painter.TryCopyTurning(sprite, placement, tint)))
            painter.DrawSprite(sprite, placement * Mirror, tint);
    }
}
