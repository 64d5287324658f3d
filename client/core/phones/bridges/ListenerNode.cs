namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>Creates nodes for the components that receive messages from native plug-ins. The nodes survive scene loads.</summary>
public static class ListenerNode
{
    /// <summary>The name of the root node that most of these components share.</summary>
    public const string CorePath = "ZephCore";

    /// <summary>Creates the node "root/name". An existing node of this name is replaced.</summary>
    public static Node Create(string rootName, string name)
    {
        var root = Stage.Current.Scenes.FindByPath(rootName) ?? new Node(rootName);
        root.KeepAcrossScenes();
        root.Find(name)?.DestroyNow();
        return new Node(name, root);
    }
}
