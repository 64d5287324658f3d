namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Layout runs once a frame, after the deferred destroys and before drawing, and only where something has changed. Sizes are
/// final from then on: at the end of the frame, in the next frame, or at once after <see cref="RebuildNow"/>.
/// </summary>
public static class Layout
{
    /// <summary>Has the layout that this node takes part in done again in this frame.</summary>
    public static void MarkDirty(Node node) => node.Stage.Get<LayoutQueue>().Add(node);

    /// <summary>
    /// Lays out the node and all below it now, together with whatever else is due. Inactive nodes are left alone.
    /// </summary>
    public static void RebuildNow(Node node) => node.Stage.Get<LayoutQueue>().Rebuild(node);

    /// <summary>
    /// What the node's components ask for; no value is negative, and the preferred size is at least the minimum.
    /// </summary>
    /// <param name="node">Heights are measured at its present width.</param>
    /// <param name="axis">Width or height.</param>
    /// <param name="belowPriority">Lets an element ask what the ones below it would get.</param>
    public static LayoutSize Measure(Node node, Axis axis, int belowPriority = int.MaxValue) =>
        Measure(node, axis, belowPriority, 0);

    /// <summary>Does now whatever layout is due.</summary>
    internal static void Flush(Stage stage) => stage.Get<LayoutQueue>().Flush();

    /// <summary>
    /// What a group's child asks for: a size that it was given by hand beats its content's, but not a layout element's.
    /// </summary>
    internal static LayoutSize Request(Node child, Axis axis) => Measure(child, axis, int.MaxValue, child.OwnSize(axis));

    /// <summary>As <see cref="MarkDirty"/>, unless it is the running layout that resized the node.</summary>
    internal static void MarkResized(Node node) => node.Stage.Get<LayoutQueue>().AddResized(node);

    /// <summary>Whether a group places this node.</summary>
    internal static bool IsInGroup(Node node) =>
        node.Parent?.Get<LayoutGroup>() is { IsActiveAndEnabled: true } && !IsIgnored(node);

    internal static bool IsIgnored(Node node) => node.Get<LayoutElement>() is { Enabled: true, IgnoreLayout: true };

    private static LayoutSize Measure(Node node, Axis axis, int belowPriority, float ownSize)
    {
        var start = ownSize > 0 ? (0, ownSize) : (int.MinValue, 0f);
        var min = start;
        var preferred = start;
        var flexible = (start.Item1, 0f);
        foreach (var component in node.Components)
        {
            if (component is not ILayoutElement element || !component.Enabled)
                continue;
            var priority = element.LayoutPriority;
            if (priority >= belowPriority || (ownSize > 0 && priority <= 0))
                continue;
            var size = element.Measure(axis);
            Offer(ref min, priority, size.Min);
            Offer(ref preferred, priority, size.Preferred);
            Offer(ref flexible, priority, size.Flexible);
        }

        // A smaller preferred size from a higher priority is a limit, which a lower priority's minimum must not undo.
        var least = preferred.Item1 > min.Item1 ? Math.Min(min.Item2, preferred.Item2) : min.Item2;
        return new LayoutSize(least, Math.Max(least, preferred.Item2), flexible.Item2);
    }

    private static void Offer(ref (int Priority, float Value) best, int priority, float value)
    {
        if (value >= 0 && (priority > best.Priority || (priority == best.Priority && value > best.Value)))
            best = (priority, value);
    }
}
