namespace Tessary.Platform.Ui.Layouts;

/// <summary>
/// Computes the sizes and positions of nodes. This happens in every frame, after destroyed nodes are gone and before drawing, and
/// only where something has changed. Code that needs the final sizes earlier calls <see cref="RebuildNow"/>.
/// </summary>
public static class Layout
{
    /// <summary>Marks the node's layout as outdated, so that it is computed again before the next frame is drawn.</summary>
    public static void MarkDirty(Node node) => node.Stage.Get<LayoutQueue>().Add(node);

    /// <summary>
    /// Immediately computes the layout of the node and everything below it, together with all other outdated layouts. Inactive
    /// nodes are skipped.
    /// </summary>
    public static void RebuildNow(Node node) => node.Stage.Get<LayoutQueue>().Rebuild(node);

    /// <summary>
    /// The size that the node's components ask for. No value is negative, and the preferred size is at least the minimum.
    /// </summary>
    /// <param name="node">The node to measure. Its height is measured at its present width.</param>
    /// <param name="axis">Width or height.</param>
    /// <param name="belowPriority">
    /// Considers only components with a lower priority than this. So a component can find out which size it overrides.
    /// </param>
    public static LayoutSize Measure(Node node, Axis axis, int belowPriority = int.MaxValue) =>
        Measure(node, axis, belowPriority, 0);

    /// <summary>Computes all outdated layouts now.</summary>
    internal static void Flush(Stage stage) => stage.Get<LayoutQueue>().Flush();

    /// <summary>
    /// The size that a layout group's child asks for. A size set by a template or by code replaces the size of the child's
    /// content. A <see cref="LayoutElement"/> overrides both.
    /// </summary>
    internal static LayoutSize Request(Node child, Axis axis) => Measure(child, axis, int.MaxValue, child.OwnSize(axis));

    /// <summary>Marks the layout of a resized node as outdated, unless the running layout itself has resized the node.</summary>
    internal static void MarkResized(Node node) => node.Stage.Get<LayoutQueue>().AddResized(node);

    /// <summary>Whether a layout group places the node.</summary>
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

        // The minimum and the preferred size may come from different components. If the component with the preferred size has the
        // higher priority, the minimum is limited to that size.
        var least = preferred.Item1 > min.Item1 ? Math.Min(min.Item2, preferred.Item2) : min.Item2;
        return new LayoutSize(least, Math.Max(least, preferred.Item2), flexible.Item2);
    }

    private static void Offer(ref (int Priority, float Value) best, int priority, float value)
    {
        if (value >= 0 && (priority > best.Priority || (priority == best.Priority && value > best.Value)))
            best = (priority, value);
    }
}
