namespace Tessary.Platform.Ui.Controls;

/// <summary>Places the handles and bars of sliders and scrollbars, and converts the position of a pointer to a value.</summary>
internal static class Tracks
{
    public static void AnchorAlong(this Node node, Axis axis, float from, float to) =>
        node.Placement =
            node.Placement with { AnchorMin = node.AnchorMin.With(axis, from), AnchorMax = node.AnchorMax.With(axis, to) };

    /// <summary>
    /// Converts a point in the node's local coordinates to a fraction of the node's length: 0 is the left or lower edge, 1 the
    /// opposite edge.
    /// </summary>
    public static float ShareAt(this Node node, Vector2 point, Axis axis) =>
        (point - node.Rect.Min).Along(axis) / Math.Max(node.Size.Along(axis), 1);
}
