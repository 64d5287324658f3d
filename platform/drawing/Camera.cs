namespace Tessary.Platform.Drawing;

/// <summary>
/// Shows the world around its node on the whole screen, without perspective. The node's rotation and scale have no effect.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Raised in every frame in which the camera is enabled, after layout and before anything is drawn.</summary>
    public event Action<Camera>? PreRender;

    /// <summary>Half the visible height, in world units.</summary>
    public float OrthographicSize { get; set; } = 5;

    /// <summary>
    /// The point of the screen at which the camera's node appears, from (0, 0) at the bottom left to (1, 1) at the top right. By
    /// default, this is the middle.
    /// </summary>
    public Vector2 Focus { get; set; } = new(0.5f);

    /// <summary>Cameras with a higher depth draw on top of cameras with a lower one.</summary>
    public float Depth { get; set; }

    /// <summary>One bit for each <see cref="Node.Layer"/>. The camera shows the layers whose bits are set.</summary>
    public int CullingMask { get; set; } = ~0;

    /// <summary>
    /// Fills the screen before this camera draws. Transparent unless set, so that the pictures of cameras with a lower depth stay
    /// visible.
    /// </summary>
    public Color Background { get; set; } = Color.Clear;

    /// <summary>The colour grading to use. If null, the camera uses the <see cref="ColorGrading"/> on its own node.</summary>
    public ColorGrading? Grading { get; set; }

    /// <summary>The screen's width over its height.</summary>
    public float Aspect => Stage.ScreenSize.X / Stage.ScreenSize.Y;

    /// <summary>How many screen pixels a world unit covers.</summary>
    public float PixelsPerUnit => Stage.ScreenSize.Y / (2 * OrthographicSize);

    /// <summary>The part of the world that the camera shows.</summary>
    public Rect VisibleRect => Rect.FromMinMax(ViewportToWorld(Vector2.Zero), ViewportToWorld(Vector2.One));

    /// <summary>Screen coordinates are pixels from the lower left corner of the screen.</summary>
    public Vector2 ScreenToWorld(Vector2 point) => Node.Position + (point - Stage.ScreenSize * Focus) / PixelsPerUnit;

    /// <inheritdoc cref="ScreenToWorld"/>
    public Vector2 WorldToScreen(Vector2 point) => (point - Node.Position) * PixelsPerUnit + Stage.ScreenSize * Focus;

    /// <summary>Viewport points run from (0, 0) at the bottom left to (1, 1) at the top right.</summary>
    public Vector2 ViewportToWorld(Vector2 point) => ScreenToWorld(point * Stage.ScreenSize);

    /// <summary>Whether the camera shows the node's layer.</summary>
    public bool Shows(Node node) => (CullingMask & 1 << node.Layer) != 0;

    /// <summary>
    /// Draws what the camera sees into a new texture, even if the camera is disabled. Without a size, the texture is as large as
    /// the screen. The caller disposes the texture.
    /// </summary>
    public Texture TakePicture(Vector2? size = null) => TakePicture(size ?? Stage.ScreenSize, this);

    /// <summary>Draws what these cameras see, one on top of the other in the given order.</summary>
    /// <inheritdoc cref="TakePicture(Vector2?)"/>
    public static Texture TakePicture(Vector2 size, params Camera[] cameras) =>
        Texture.Paint((int)size.X, (int)size.Y, canvas => Stage.Current.Get<Renderer>().Draw(canvas, size, cameras));

    internal void RaisePreRender()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(PreRender))
        {
            try
            {
                listener(this);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A pre-render listener of {this}");
            }
        }
    }

    /// <param name="painter">What to draw with.</param>
    /// <param name="screen">The area to draw in, in pixels. Y counts from the top.</param>
    /// <param name="scale">How many pixels a world unit covers.</param>
    internal void Render(Painter painter, Rect screen, float scale)
    {
        var grading = (Grading ?? Node.Get<ColorGrading>()) is { IsActiveAndEnabled: true, Weight: > 0 } found ? found : null;
        if (grading is { NeedsGraphicsCard: true } && painter.IsSoftware)
            grading = null;
        var filter = grading?.Filter;
        if (filter is not null)
            painter.PushLayer(filter: filter);
        EnterScreen(painter, screen);
        if (Background.A > 0)
            painter.Fill(screen.ToSkia(), Background);

        // Without a graphics card, pictures are copied to whole pixels. Rounds the position of the world too. Otherwise, while
        // the camera moves, neighbouring pictures would not all jump to the next pixel in the same frame.
        var focus = screen.Min + screen.Size * new Vector2(Focus.X, 1 - Focus.Y);
        var origin = focus - Node.Position * new Vector2(scale, -scale);
        if (painter.IsSoftware)
            origin = Vector2.Round(origin);
        painter.View = new Matrix3x2(scale, 0, 0, -scale, origin.X, origin.Y);
        Stage.Get<Renderer>().World.Render(painter, this);
        if (filter is not null)
            painter.Pop();
        EnterScreen(painter, screen);
        grading?.DrawVignette(painter, screen.ToSkia());
    }

    protected override void OnEnable() => Stage.Get<Renderer>().Add(this);

    protected override void OnDisable() => Stage.Get<Renderer>().Remove(this);

    private static void EnterScreen(Painter painter, Rect screen)
    {
        painter.View = Matrix3x2.Identity;
        painter.Enter(Matrix3x2.Identity, screen);
        painter.SetLook(null, 1);
    }
}
