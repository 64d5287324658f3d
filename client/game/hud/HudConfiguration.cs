/*
 * Registers the signal, models and controller of the HUD. HUDModel holds the data, and
 * HUDModelDataProvider wraps its reading side to report missing side panels.
 */
using Tessary.Client.Game.Hud.Navigation;
using Tessary.Client.Game.Hud.TopBar;

namespace Tessary.Client.Game.Hud;

public sealed class HudConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<BottomLeftMenuExpandedSignal>().FiredBy<ExpandableButtonContainer>();

    protected override void BindModels()
    {
        Model<HUDModel>().As<IHUDModel>().As<IHUDModelSetter>();
        Model<HUDModelDataProvider>().As<IHUDModelDataProvider>();
    }

    protected override void BindControllers() => Controller<TopHudViewController>();
}
