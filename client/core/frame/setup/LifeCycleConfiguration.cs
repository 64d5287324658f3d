/*
 * Adds the LifecycleModule to a listener scene node when controllers are bound; the base class
 * takes the node's name, "LifeCycle", from SceneNodeName.
 */
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Frame.Setup;

public sealed class LifeCycleConfiguration : AbstractPersistentSceneNodeConfigurationMapping
{
    protected override string SceneNodeName => "LifeCycle";

    protected override void BindControllers() => CreateListenerSceneNode().Add<LifecycleModule>();
}
