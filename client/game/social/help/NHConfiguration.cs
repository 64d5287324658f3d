/*
 * Registers the signals, commands, model and view controller of neighbourly help. Commands lead to
 * NHController, which changes NHModel; the model's signals then reach the views.
 */
namespace Tessary.Client.Game.Social.Help;

public sealed class NHConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<NHModelChangedSignal>().FiredBy<NHModel>();
        Signal<OtherPlayerNHModelChangedSignal>().FiredBy<NHModel>();
        // These two are fired outside the model: this one by NHController, the next by
        // NHViewController.
        Signal<NHWasGivenSignal>();
        Signal<NHDialogOpeningSignal>();
    }

    protected override void BindCommands()
    {
        Command<ShowOtherPlayerNHBuildingsCommand>().To((NHController c) => c.ShowOtherPlayerNeighbourlyHelpBuildings);
        Command<GiveNHCommand>().To((NHController c) => c.GiveNeighbourlyHelp);
        Command<CollectNHRewardCommand>().To((NHController c) => c.CollectNHReward);
        Command<UpdateEntityCultureEffectCommand>().To((NHController c) => c.UpdateEntityCultureEffect);
    }

    /// <summary>
    /// One model serves both interfaces, but the setter is bound for NHController only, so other
    /// classes get read access.
    /// </summary>
    protected override void BindModels() =>
        Model<NHModel>().As<INHModelDataProvider>().As<INHModelSetter>(onlyFor: typeof(NHController));

    protected override void BindControllers() => Controller<NHViewController>();
}
