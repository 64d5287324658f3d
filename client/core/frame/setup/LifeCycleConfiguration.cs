using Tessary.Client.Game.Hud.Lifecycle;

namespace Tessary.Client.Core.Frame.Setup;

public sealed class LifeCycleConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => BindLivingSceneNode<LifecycleModule, LifecycleModule>("LifeCycle");
}
