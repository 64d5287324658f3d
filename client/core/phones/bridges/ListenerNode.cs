namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>Creates nodes for the components that receive messages from native plug-ins. The nodes survive scene loads.</summary>
public static class ListenerNode
{
    /// <summary>The root of the libraries' listeners.</summary>
    public const string CorePath = "ZephCore";

    /// <summary>Makes the node "root/name", in place of an earlier one.</summary>
    public static Node Create(string rootName, string name)
    {
        var root = Stage.Current.Scenes.FindByPath(rootName) ?? new Node(rootName);
        root.KeepAcrossScenes();
        root.Find(name)?.DestroyNow();
        return new Node(name, root);
    }
}
