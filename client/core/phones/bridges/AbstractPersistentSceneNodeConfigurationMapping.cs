using Tessary.Client.Core.Frame.Features;

namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>A feature that has a listener node under the root "Tessary".</summary>
public abstract class AbstractPersistentSceneNodeConfigurationMapping : QuorConfigurationMapping
{
    protected abstract string SceneNodeName { get; }

    /// <summary>The components added to the node are injected when the container starts.</summary>
    protected Node CreateListenerSceneNode()
    {
        var node = ListenerNode.Create("Tessary", SceneNodeName);
        InjectAtStart(node);
        return node;
    }
}
