/*
 * Gathers outdated nodes in `marked` until the layout phase, or an explicit rebuild, flushes them.
 * Flush climbs from each node through the groups that place it to a root, then arranges the
 * topmost roots with their subtrees, widths before heights. Changes made meanwhile land in
 * `marked` again and cause another round.
 */
namespace Tessary.Platform.Ui.Layouts;

/// <summary>Collects the nodes whose layout is outdated, and computes their layouts.</summary>
internal sealed class LayoutQueue
{
    // Components may react to a new size by changing the layout again, so layouts are computed in several rounds. The limit
    // prevents an endless loop if two components keep undoing each other's changes.
    private const int MostRounds = 8;

    private readonly HashSet<Node> marked = [], roots = [];
    private Node? running;
    private bool flushing;

    public LayoutQueue() => Stage.Current.On(FramePhase.Layout, Flush);

    public void Add(Node node)
    {
        if (node.IsActiveInHierarchy && (node.Get<LayoutController>() is not null || node.Parent?.Get<LayoutGroup>() is not null))
            marked.Add(node);
    }

    public void AddResized(Node node)
    {
        // A resize inside the running root is the pass's own work, and marking it would only cause
        // needless rounds.
        if (running is null || !node.IsInside(running))
            Add(node);
    }

    public void Rebuild(Node node)
    {
        // Skips the filter in Add, so a node without a controller still gets its subtree arranged.
        marked.Add(node);
        Flush();
    }

    public void Flush()
    {
        if (flushing)
            return;
        flushing = true;
        for (var round = 0; round < MostRounds && marked.Count > 0; round++)
        {
            foreach (var node in marked)
            {
                var root = node;
                while (Layout.IsInGroup(root))
                    root = root.Parent!;
                if (root.IsActiveInHierarchy)
                    roots.Add(root);
            }

            // Must come before arranging: marks added from here on belong to the next round or,
            // after the last round, to the next flush.
            marked.Clear();
            foreach (var root in roots)
            {
                if (IsBelowAnother(root))
                    continue;
                running = root;
                Arrange(root, Axis.Horizontal);
                Arrange(root, Axis.Vertical);
            }

            roots.Clear();
        }

        running = null;
        flushing = false;
    }

    private static void Arrange(Node node, Axis axis)
    {
        foreach (var component in node.Components)
        {
            if (component is LayoutController { IsActiveAndEnabled: true } fitter and not LayoutGroup)
                Run(fitter, axis);
        }

        // Runs after the fitters, because a group divides the size that they give the node.
        if (node.Get<LayoutGroup>() is { IsActiveAndEnabled: true } group)
            Run(group, axis);
        for (var i = 0; i < node.Children.Count; i++)
        {
            if (node.Children[i].ActiveSelf)
                Arrange(node.Children[i], axis);
        }
    }

    private static void Run(LayoutController controller, Axis axis)
    {
        // An exception that escaped would leave `flushing` set, and later flushes would return at
        // once.
        try
        {
            controller.Arrange(axis);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The layout of {controller}");
        }
    }

    private bool IsBelowAnother(Node node) => node.Parent is { } parent && (roots.Contains(parent) || IsBelowAnother(parent));
}
