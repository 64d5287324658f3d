namespace Tessary.Platform.Ui.Controls;

/// <summary>Places the handles and fills of sliders and scrollbars, and measures where on them a pointer is.</summary>
internal static class Tracks
{
    public static void AnchorAlong(this Node node, Axis axis, float from, float to) =>
        node.Placement =
            node.Placement with { AnchorMin = node.AnchorMin.With(axis, from), AnchorMax = node.AnchorMax.With(axis, to) };

    /// <summary>
    /// How far along the node a point in its local coordinates lies: 0 at the left or bottom, 1 at the other end.
    /// </summary>
    public static float ShareAt(this Node node, Vector2 point, Axis axis) =>
        (point - node.Rect.Min).Along(axis) / Math.Max(node.Size.Along(axis), 1);
}
