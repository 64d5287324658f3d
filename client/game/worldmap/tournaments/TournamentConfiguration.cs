/*
 * Wires the tournament feature together by registering its signals, commands, models and
 * controller. Commands lead to methods of TournamentController, which talks to the server, or of
 * TournamentViewController, which handles the bonus dialog and the chest animation. Server answers
 * reach TournamentManipulator, which writes the model and fires the updated signals, and readers
 * then get the data through the provider interfaces.
 */
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TournamentInstantUpgradeSignal>().FiredBy<TournamentController>();
        Signal<TournamentPointsUpdatedSignal>().FiredBy<TournamentManipulator>();
        Signal<TournamentPointsArchiveUpdatedSignal>().FiredBy<TournamentManipulator>();
        Signal<TournamentProvincesOverviewUpdatedSignal>().FiredBy<TournamentManipulator>();
        Signal<TournamentOverviewUpdatedSignal>().FiredBy<TournamentManipulator>();
        Signal<TournamentEventStartedSignal>().FiredBy<TournamentController>();
        Signal<TournamentEventEndedSignal>().FiredBy<TournamentController>();
        Signal<PendingTournamentFinishedAnimationSignal>().FiredBy<ProvinceVisitViewController>();
    }

    /// <summary>
    /// The command classes hold no logic of their own: the method bound here does the work. A new
    /// command therefore needs a line here as well as its class.
    /// </summary>
    protected override void BindCommands()
    {
        Command<RequestTournamentProvincesOverviewCommand>().To((TournamentController c) => c.RequestProvincesOverview);
        Command<RequestTournamentPointsArchiveUpdateCommand>().To((TournamentController c) => c.RequestUpdatePointsArchive);
        Command<RequestTournamentOverviewCommand>().To((TournamentController c) => c.RequestTournamentOverview);
        Command<RequestTournamentInstantUpgradeCommand>().To((TournamentController c) => c.RequestInstantUpgrade);
        Command<RequestTournamentProvincesCommand>().To((TournamentController c) => c.FetchTournamentProvinceAreas);
        Command<OpenBonusReachedDialogCommand>().To((TournamentViewController c) => c.OpenBonusReachedDialog);
        Command<SaveChestTransitionAnimationPlayedCommand>()
            .To((TournamentViewController c) => c.SaveChestTransitionAnimationPlayed);
    }

    protected override void BindModels()
    {
        Model<TournamentSpriteResolver>().As<ITournamentSpriteResolver>();
        // Readers get the getter interface, while the setter is restricted to
        // TournamentManipulator, so that changes to the model go through the class that also fires
        // the signals.
        Model<TournamentModel>().As<ITournamentModelGetter>().As<ITournamentModelSetter>(onlyFor: typeof(TournamentManipulator));
        Model<TournamentManipulator>().As<ITournamentManipulator>();
        Model<TournamentDataProvider>().As<ITournamentDataProvider>().As<ITournamentProvinceOverviewDataProvider>();
        Model<TournamentCheckpointsModel>().As<ITournamentCheckpointsModel>()
            .As<ITournamentCheckpointsModelSetter>(onlyFor: typeof(TournamentCheckpointsManipulator));
        Model<TournamentCheckpointsDataProvider>().As<ITournamentCheckpointsDataProvider>();
        // NonLazy creates the manipulator without waiting for another class to ask for it.
        Model<TournamentCheckpointsManipulator>().As<ITournamentCheckpointsManipulator>().NonLazy();
    }

    protected override void BindControllers() => Controller<TournamentController>();
}
