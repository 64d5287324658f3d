using SkiaSharp;

namespace Tessary.Platform.Drawing;

/// <summary>
/// The stage service that draws each frame: first the views of all cameras by depth, then the overlay canvases by sorting order.
/// </summary>
public sealed partial class Renderer : IDisposable
{
    private readonly Stage stage = Stage.Current;
    private readonly List<Camera> cameras = [], announcing = [];
    private readonly Painter painter = new();
    private (Vector2 Place, float Size) lastView;

    public Renderer() => stage.On(FramePhase.PreRender, AnnounceRendering);

    /// <summary>The colour of the screen where nothing is drawn.</summary>
    public Color Background { get; set; } = Color.Black;

    /// <summary>A picture behind everything. It fills the screen, and its edges are cut off if necessary.</summary>
    public Texture? Backdrop { get; set; }

    /// <summary>
    /// The names of the sorting layers from the bottom up, including "Default". Set the names before anything is drawn in a layer
    /// other than "Default".
    /// </summary>
    public string[] SortingLayers { get; set; } = ["Background", "Ground", "Default", "Foreground"];

    /// <summary>The enabled cameras, lowest depth first. This list changes when a camera is enabled or disabled.</summary>
    public IReadOnlyList<Camera> Cameras
    {
        get
        {
            for (var i = 1; i < cameras.Count; i++)
            {
                for (var j = i; j > 0 && cameras[j - 1].Depth > cameras[j].Depth; j--)
                    (cameras[j - 1], cameras[j]) = (cameras[j], cameras[j - 1]);
            }

            return cameras;
        }
    }

    /// <summary>The enabled camera whose node is tagged "MainCamera", or else the camera that is drawn last.</summary>
    public Camera? MainCamera =>
        cameras.Find(static camera => camera.Node.Tag == "MainCamera") ?? (cameras.Count > 0 ? Cameras[^1] : null);

    internal DrawOrder World { get; } = new();

    internal DrawOrder Overlays { get; } = new();

    /// <summary>Draws the stage in its present state. The canvas must have the size <see cref="Stage.ScreenSize"/>.</summary>
    public void Draw(SKCanvas canvas) => Draw(canvas, null);

    /// <param name="canvas">The canvas to draw on. Its size must be <see cref="Stage.ScreenSize"/>.</param>
    /// <param name="changes">Records everything that is drawn, to find out what has changed.</param>
    public void Draw(SKCanvas canvas, ChangeMap? changes)
    {
        var stretch = FindStretch(canvas);
        do
            DrawOnce(canvas, stretch, changes);
        while (WasCoarse());
    }

    public void Dispose()
    {
        painter.Dispose();
        ReleaseSheet();
    }

    /// <summary>
    /// Draws the views of these cameras over each other, with all pictures in full quality. The cameras may be disabled. Must not
    /// be called while a frame is being drawn.
    /// </summary>
    internal void Draw(SKCanvas canvas, Vector2 size, IReadOnlyList<Camera> seeing)
    {
        do
        {
            canvas.Clear();
            painter.Begin(canvas, size);
            painter.IsResultKept = true;
            try
            {
                Render(seeing, new Rect(Vector2.Zero, size));
            }
            finally
            {
                painter.IsResultKept = false;
                painter.End();
            }
        }
        while (WasCoarse());
    }

    internal void Add(Camera camera) => cameras.Add(camera);

    internal void Remove(Camera camera) => cameras.Remove(camera);

    // The layer "Default" always has rank 0, and the layers below it have negative ranks. So the components in "Default" keep
    // their rank when `SortingLayers` is set later.
    internal int RankOf(string layer) =>
        Array.IndexOf(SortingLayers, layer) is >= 0 and var rank ? rank - Array.IndexOf(SortingLayers, "Default") : 0;

    private static void Fill(SKCanvas canvas, Vector2 size, Texture picture)
    {
        var whole = new Vector2(picture.Width, picture.Height);
        var half = whole * Math.Max(size.X / whole.X, size.Y / whole.Y) / 2;
        var area = new SKRect(size.X / 2 - half.X, size.Y / 2 - half.Y, size.X / 2 + half.X, size.Y / 2 + half.Y);
        canvas.DrawImage(picture.Image, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    private void DrawOnce(SKCanvas canvas, float stretch, ChangeMap? changes)
    {
        var size = stage.ScreenSize;
        var screen = SKRect.Create(size.X, size.Y);
        if (HasMoved() && changes is not null)
            changes.IsNew = true;
        if (stretch != 1)
        {
            DrawStretched(canvas, size, size / stretch);
        }
        else
        {
            changes?.Note(screen, (Background, Backdrop is { IsDisposed: false } behind ? behind.Image.UniqueId : 0));
            canvas.Clear(Background.ToSkia());
            if (Backdrop is { IsDisposed: false } backdrop)
                Fill(canvas, size, backdrop);
        }

        painter.Begin(canvas, size, changes: changes);
        try
        {
            if (stretch == 1)
                Render(Cameras, new Rect(Vector2.Zero, size));
            painter.View = new Matrix3x2(1, 0, 0, -1, 0, size.Y);
            Overlays.Render(painter, null);
        }
        finally
        {
            painter.End();
        }
    }

    // Whether the first camera has moved or zoomed since the last frame.
    private bool HasMoved()
    {
        var before = lastView;
        lastView = cameras.Count == 0 ? default : (cameras[0].Node.Position, cameras[0].OrthographicSize);
        return lastView != before;
    }

    // Whether the frame must be drawn again, because a picture was drawn blurred while its sharp pixels were not decoded. By now,
    // worker threads are decoding all such pictures in parallel, and the next drawing waits for them.
    private bool WasCoarse()
    {
        painter.WaitsForPictures = painter.DrewCoarsely && !painter.WaitsForPictures;
        painter.DrewCoarsely = false;
        return painter.WaitsForPictures;
    }

    private void Render(IReadOnlyList<Camera> seeing, Rect screen, float? scale = null)
    {
        for (var i = 0; i < seeing.Count; i++)
            seeing[i].Render(painter, screen, scale ?? screen.Height / (2 * seeing[i].OrthographicSize));
    }

    private void AnnounceRendering()
    {
        announcing.AddRange(Cameras);
        foreach (var camera in announcing)
        {
            if (camera.IsActiveAndEnabled)
                camera.RaisePreRender();
        }

        announcing.Clear();
    }
}
