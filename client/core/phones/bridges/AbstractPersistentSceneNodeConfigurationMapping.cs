namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>
/// Configures a feature that needs its own scene node. The node lies under the root node "Tessary", and stays when scenes change.
/// </summary>
public abstract class AbstractPersistentSceneNodeConfigurationMapping : QuorConfigurationMapping
{
    protected abstract string SceneNodeName { get; }

    /// <summary>Creates the feature's node. Components on this node receive their dependencies when the game starts.</summary>
    protected Node CreateListenerSceneNode()
    {
        var node = ListenerNode.Create("Tessary", SceneNodeName);
        InjectAtStart(node);
        return node;
    }
}
