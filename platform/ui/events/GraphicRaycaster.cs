namespace Tessary.Platform.Ui.Events;

/// <summary>
/// Finds the graphic under a point on its node's canvas. While this component is disabled, touches pass through the canvas.
/// </summary>
public class GraphicRaycaster : Component
{
    public Canvas? Canvas => Node.Get<Canvas>();

    /// <summary>
    /// If set, the canvas takes touches only at the screen pixels for which this function returns true. To block a canvas for a
    /// while, set a filter instead of disabling this component, because other code may enable the component again.
    /// </summary>
    public Predicate<Vector2>? Filter { get; set; }

    /// <summary>Returns the node of the canvas's topmost graphic at a screen pixel. A subclass may return another node.</summary>
    public virtual Node? Raycast(Vector2 screenPoint) => Canvas is { } canvas && Filter?.Invoke(screenPoint) != false
        ? Search(canvas, Node, canvas.ScreenToWorld(screenPoint), CanvasGroup.CombinedAt(Node.Parent).BlocksRaycasts)
        : null;

    /// <summary>A subclass that overrides this method must call the base method.</summary>
    protected override void OnEnable() => Stage.Get<EventSystem>().Add(this);

    /// <inheritdoc cref="OnEnable"/>
    protected override void OnDisable() => Stage.Get<EventSystem>().Remove(this);

    private static Node? Search(Canvas canvas, Node node, Vector2 point, bool blocks)
    {
        var reachesChildren = true;
        foreach (var component in node.Components)
        {
            switch (component)
            {
                case Canvas inner when inner != canvas && (!inner.Enabled || inner.OverrideSorting):
                    return null;
                case CanvasGroup { Enabled: true } group:
                    blocks = (blocks || group.IgnoreParentGroups) && group.BlocksRaycasts;
                    break;
                case Mask { Enabled: true } mask:
                    reachesChildren = mask.Contains(point);
                    break;
            }
        }

        for (var i = node.Children.Count - 1; reachesChildren && i >= 0; i--)
        {
            if (node.Children[i].ActiveSelf && Search(canvas, node.Children[i], point, blocks) is { } hit)
                return hit;
        }

        foreach (var component in blocks ? node.Components : [])
        {
            if (component is Graphic { Enabled: true, RaycastTarget: true } graphic
                && Matrix3x2.Invert(node.LocalToWorld, out var toLocal) && graphic.Contains(Vector2.Transform(point, toLocal)))
                return node;
        }

        return null;
    }
}
