/*
 * Walks the node tree depth first, painting a node's own graphics before its children, so later
 * siblings cover earlier ones; alpha accumulates down each branch.
 */
namespace Tessary.Platform.Ui;

/// <summary>Draws a canvas in one pass through the tree of its nodes.</summary>
internal readonly struct CanvasDrawing(Canvas canvas, Painter painter, bool snaps)
{
    public void Draw(Node node, float alpha)
    {
        Mask? mask = null;
        foreach (var component in node.Components)
        {
            switch (component)
            {
                // Leaves out the whole subtree. The canvas being drawn is exempt, or its own
                // OverrideSorting would end the pass at its root.
                case Canvas inner when inner != canvas && (!inner.Enabled || inner.OverrideSorting):
                    return;
                case CanvasGroup { Enabled: true } group:
                    alpha = (group.IgnoreParentGroups ? 1 : alpha) * group.Alpha;
                    break;
                case Mask { Enabled: true } found:
                    mask = found;
                    break;
            }
        }

        if (alpha <= 0)
            return;
        // Needs its own loop, so that a group listed after a graphic still fades it.
        foreach (var component in node.Components)
        {
            if (component is Graphic { Enabled: true } graphic)
                graphic.Render(painter, alpha, snaps);
            else if (component is WorldRenderer { Enabled: true } renderer)
                renderer.Render(painter, alpha);
        }

        var children = node.Children;
        // Without a mask, the comparison is null == false, which is false, so the children are
        // drawn unclipped.
        if (children.Count == 0 || mask?.Begin(painter) == false)
            return;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i].ActiveSelf)
                Draw(children[i], alpha);
        }

        mask?.End(painter);
    }
}
