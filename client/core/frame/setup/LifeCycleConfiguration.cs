using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Libraries.Bridges;

namespace Tessary.Client.Core.Frame.Setup;

[Place(80)]
public sealed class LifeCycleConfiguration : AbstractPersistentSceneNodeConfigurationMapping
{
    protected override string SceneNodeName => "LifeCycle";

    protected override void BindControllers() => CreateListenerSceneNode().Add<LifecycleModule>();
}
