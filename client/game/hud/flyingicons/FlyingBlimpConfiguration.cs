/*
 * Wires up the flying icons: both commands lead to the one controller that also fires the
 * completion signal.
 */
namespace Tessary.Client.Game.Hud.FlyingIcons;

public sealed class FlyingBlimpConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<FlyingBlimpAnimationCompletedSignal>().FiredBy<FlyingBlimpViewController>();

    protected override void BindCommands()
    {
        Command<FlyingBlimpCommand>().To((FlyingBlimpViewController c) => c.PlayWorldSpaceFlyingBlimp);
        Command<UIFlyingBlimpCommand>().To((FlyingBlimpViewController c) => c.PlayUIFlyingBlimp);
    }

    /// <summary>
    /// One model stands behind both interfaces, because positions are looked up among the targets
    /// registered with it.
    /// </summary>
    protected override void BindModels() =>
        Model<FlyingBlimpModel>().As<IFlyingBlimpManipulator>().As<IFlyingBlimpViewProvider>();
}
