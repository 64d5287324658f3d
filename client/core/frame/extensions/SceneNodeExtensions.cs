namespace Tessary.Client.Core.Frame.Extensions;

public static class SceneNodeExtensions
{
    /// <summary>Destroys all children at the end of this frame's updates.</summary>
    public static void RemoveAllChildren(this Node? node) => node?.DestroyChildRange(0, node.Children.Count);

    /// <summary>Destroys <paramref name="count"/> children, starting at the index, at the end of this frame's updates.</summary>
    public static void DestroyChildRange(this Node node, int index, int count)
    {
        for (var i = index + count - 1; i >= index; i--)
            node.Children[i].Destroy();
    }

    /// <summary>Activates or deactivates the node. Does nothing if the node is null or destroyed.</summary>
    public static void ToggleState(this Node? node, bool state) => node.OrNull()?.SetActive(state);

    /// <summary>Immediately resizes all nodes that adapt to their content, so that the caller can measure them.</summary>
    public static void LayoutContentSizeFitter(this Node container)
    {
        foreach (var fitter in container.GetAllInChildren<ContentSizeFitter>())
            Layout.RebuildNow(fitter.Node);
    }

    public static void SetLayerRecursive(this Node node, int layer)
    {
        foreach (var each in node.SelfAndDescendants())
            each.Layer = layer;
    }
}
