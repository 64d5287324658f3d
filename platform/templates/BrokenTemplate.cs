namespace Tessary.Platform.Templates;

/// <summary>
/// Draws a placeholder where a template or one of its components could not be created, so that the mistake is visible.
/// </summary>
public sealed class BrokenTemplate : WorldRenderer
{
    public override Rect LocalBounds
    {
        get
        {
            var size = Node.GetInParents<Canvas>() is null
                ? Vector2.One
                : Vector2.Clamp(Node.Size, new Vector2(48), new Vector2(160));
            return new Rect(Node.Rect.Center - size / 2, size);
        }
    }

    protected override void Draw(Painter painter) => painter.Draw(Sprite.Placeholder, LocalBounds.ToSkia(), Color);
}
