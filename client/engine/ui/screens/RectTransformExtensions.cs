namespace Tessary.Client.Engine.Ui.Screens;

/// <summary>Shortcuts for the size and the edges of a node.</summary>
public static class RectTransformExtensions
{
    /// <summary>Changes the size, whatever the anchors of the node. The pivot stays in place.</summary>
    public static void SetWidth(this Node node, float width) => node.SetSize(node.Size with { X = width });

    /// <inheritdoc cref="SetWidth"/>
    public static void SetHeight(this Node node, float height) => node.SetSize(node.Size with { Y = height });

    public static void SetLeftOffset(this Node node, float left) => node.OffsetMin = node.OffsetMin with { X = left };

    public static void SetRightOffset(this Node node, float right) => node.OffsetMax = node.OffsetMax with { X = -right };

    /// <summary>
    /// Returns the node's rectangle in screen pixels from the <b>top</b> left. Most other screen positions count from the bottom
    /// left.
    /// </summary>
    public static Rect GetScreenRect(this Node node, Canvas canvas)
    {
        var (min, max) = (canvas.WorldToScreen(node.WorldRect.Min), canvas.WorldToScreen(node.WorldRect.Max));
        return new Rect(new Vector2(min.X, node.Stage.ScreenSize.Y - max.Y), max - min);
    }

    public static Vector2 GetScreenSize(this Node node, Canvas canvas) => node.GetScreenRect(canvas).Size;
}
