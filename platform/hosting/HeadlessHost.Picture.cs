using SkiaSharp;

namespace Tessary.Platform.Hosting;

// Takes pictures of what a user would see, and clicks on it.
public sealed partial class HeadlessHost
{
    /// <summary>
    /// Runs a frame in which no time passes and returns what it shows; the caller disposes it. With a size, the screen takes that
    /// size first, and keeps it.
    /// </summary>
    public SKBitmap TakePicture(Vector2? size = null)
    {
        Stage.ScreenSize = size ?? Stage.ScreenSize;
        var bitmap = new SKBitmap((int)Stage.ScreenSize.X, (int)Stage.ScreenSize.Y);
        using var canvas = new SKCanvas(bitmap);
        Stage.RunFrame(() => Stage.Get<Renderer>().Draw(canvas));
        return bitmap;
    }

    /// <summary>Writes <see cref="TakePicture"/> to a PNG file, making its folder if need be.</summary>
    public void SavePicture(string file, Vector2? size = null)
    {
        using var bitmap = TakePicture(size);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Clicks the middle of the node as a user would, on any kind of canvas.</summary>
    /// <exception cref="InvalidOperationException">A user could not: it is hidden, off the screen, or something lies over
    /// it.</exception>
    public void Click(Node node)
    {
        Layout.RebuildNow(node);
        var point = node.GetInParents<Canvas>()?.WorldToScreen(node.WorldRect.Center) ?? node.WorldRect.Center;
        var hit = new Rect(Vector2.Zero, Stage.ScreenSize).Contains(point) ? Stage.Get<EventSystem>().Raycast(point) : null;
        if (hit is null || !hit.IsInside(node))
            throw new InvalidOperationException($"{node} cannot be clicked: at {point} lies {hit?.ToString() ?? "nothing"}.");

        // Moves the pointer away first: a control that has just appeared under a resting pointer ignores clicks.
        if (Input.Hover is { } hover && Vector2.Distance(hover, point) <= Stage.Get<EventSystem>().DragThreshold)
            Move(point + new Vector2(2 * Stage.Get<EventSystem>().DragThreshold));
        Tap(point);
    }

    /// <inheritdoc cref="Click(Node)"/>
    public void Click(Component component) => Click(component.Node);
}
