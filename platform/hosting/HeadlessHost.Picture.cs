using SkiaSharp;

namespace Tessary.Platform.Hosting;

// Takes pictures of the screen, and clicks on nodes as a user would.
public sealed partial class HeadlessHost
{
    /// <summary>
    /// Runs a frame in which no time passes, and returns a picture of the screen. The caller must dispose the picture. If a size
    /// is given, the screen changes to this size first, and keeps it.
    /// </summary>
    public SKBitmap TakePicture(Vector2? size = null)
    {
        Stage.ScreenSize = size ?? Stage.ScreenSize;
        var bitmap = new SKBitmap((int)Stage.ScreenSize.X, (int)Stage.ScreenSize.Y);
        using var canvas = new SKCanvas(bitmap);
        Stage.RunFrame(() => Stage.Get<Renderer>().Draw(canvas));
        return bitmap;
    }

    /// <summary>Saves a picture like <see cref="TakePicture"/> as a PNG file. Creates the folder if necessary.</summary>
    public void SavePicture(string file, Vector2? size = null)
    {
        using var bitmap = TakePicture(size);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Clicks the middle of the node as a user would, on any kind of canvas.</summary>
    /// <exception cref="InvalidOperationException">
    /// A user could not click the node, because it is hidden, outside the screen or covered by another node.
    /// </exception>
    public void Click(Node node)
    {
        Layout.RebuildNow(node);
        var (point, hit) = Aim(node);
        if (hit is null || !hit.IsInside(node))
            throw new InvalidOperationException($"{node} cannot be clicked: at {point} lies {hit?.ToString() ?? "nothing"}.");

        // Moves the pointer away if it already rests at this point. A node that has just appeared under a resting pointer would
        // ignore the click.
        if (Input.Hover is { } hover && Vector2.Distance(hover, point) <= Stage.Get<EventSystem>().DragThreshold)
            Move(point + new Vector2(2 * Stage.Get<EventSystem>().DragThreshold));
        Tap(point);
    }

    /// <inheritdoc cref="Click(Node)"/>
    public void Click(Component component) => Click(component.Node);

    /// <summary>Whether a click on the middle of the node would reach the node now.</summary>
    public bool CanClick(Node node) => Aim(node).Hit?.IsInside(node) == true;

    private (Vector2 Point, Node? Hit) Aim(Node node)
    {
        var point = node.GetInParents<Canvas>()?.WorldToScreen(node.WorldRect.Center) ?? node.WorldRect.Center;
        var isOnScreen = new Rect(Vector2.Zero, Stage.ScreenSize).Contains(point);
        return (point, isOnScreen ? Stage.Get<EventSystem>().Raycast(point) : null);
    }
}
