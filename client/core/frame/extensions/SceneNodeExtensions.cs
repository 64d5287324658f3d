namespace Tessary.Client.Core.Frame.Extensions;

public static class SceneNodeExtensions
{
    /// <summary>The children are destroyed at the end of this frame's updates.</summary>
    public static void RemoveAllChildren(this Node? node) => node?.DestroyChildRange(0, node.Children.Count);

    /// <inheritdoc cref="RemoveAllChildren"/>
    public static void DestroyChildRange(this Node node, int index, int count)
    {
        for (var i = index + count - 1; i >= index; i--)
            node.Children[i].Destroy();
    }

    /// <summary>Switches the node on or off, unless there is none or it is destroyed.</summary>
    public static void ToggleState(this Node? node, bool state) => node.OrNull()?.SetActive(state);

    /// <summary>Makes everything in there that fits its content do so now, for code that must measure it in this frame.</summary>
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
