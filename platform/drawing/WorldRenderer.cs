namespace Tessary.Platform.Drawing;

/// <summary>
/// Draws something in the world, in local coordinates with y upwards. Inside a <see cref="Canvas"/>, the renderer is drawn with
/// the UI elements instead, in the order of the tree and in the canvas's units.
/// </summary>
public abstract class WorldRenderer : SortedComponent
{
    /// <summary>The tint of the renderer. <see cref="Draw"/> must multiply all colours by this tint.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Changes the colours. Null leaves them unchanged. Renderers can share a material.</summary>
    public Material? Material { get; set; }

    /// <summary>
    /// The rectangle around everything that the renderer draws, in local coordinates. <see cref="Draw"/> is called only if this
    /// rectangle can be seen.
    /// </summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>
    /// The rectangle around <see cref="LocalBounds"/> in world coordinates. Its sides are always horizontal and vertical.
    /// </summary>
    public Rect Bounds => LocalBounds.Transformed(Node.LocalToWorld);

    internal sealed override void Render(Painter painter, Camera? camera)
    {
        if (camera is null || camera.Shows(Node))
            Render(painter, alpha: 1);
    }

    internal void Render(Painter painter, float alpha)
    {
        try
        {
            if (Color.A <= 0 || !painter.Enter(Node.LocalToWorld, LocalBounds))
                return;
            painter.Snaps = false;
            painter.SetLook(Material, alpha);
            Draw(painter);
        }
        catch (Exception exception)
        {
            painter.Recover(this, exception);
        }
    }

    private protected sealed override DrawOrder? FindOrder() => Node.GetInParents<Canvas>() is null ? base.FindOrder() : null;

    /// <summary>
    /// Draws this renderer. Called in every frame for each camera that sees it, so allocate no memory here. If this method throws
    /// an exception, the renderer is disabled.
    /// </summary>
    protected abstract void Draw(Painter painter);
}
