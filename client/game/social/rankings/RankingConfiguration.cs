/*
 * Wires the rankings together: which class fires each signal, which controller method handles each
 * command, and which interfaces each model is offered under. A command reaches RankingController,
 * which sends a request and writes the reply into a model, and the model or
 * CurrentRankingManipulator then fires the signal that views listen to. Views read through the
 * data provider interfaces, while the setter and manipulator interfaces are bound for one named
 * consumer. A new ranking of the usual kind needs an entry in the signals, the commands and the
 * models.
 */
namespace Tessary.Client.Game.Social.Rankings;

/// <summary>
/// The base class calls the trigger at the end of SetRanking, even when the reply held no entries,
/// but not when the ranking is cleared.
/// </summary>
public sealed class TournamentRankingModel(TournamentRankingUpdatedSignal.Trigger updated)
    : RankingModel<TournamentRanking>(updated.Fire);

public sealed class RankingConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// The type named in FiredBy is the one that gets the signal's Trigger; the ranking models take
    /// it as a constructor parameter and hand its Fire method to RankingModel.
    /// </summary>
    protected override void BindSignals()
    {
        Signal<PlayerRankingsUpdatedSignal>().FiredBy<PlayerRankingModel>();
        Signal<GuildRankingUpdatedSignal>().FiredBy<GuildRankingModel>();
        Signal<FellowshipRankingUpdatedSignal>().FiredBy<FellowshipAdventureRankingModel>();
        Signal<SpireRankingListUpdatedSignal>().FiredBy<SpireRankingListModel>();
        Signal<SpireRankingUpdatedSignal>().FiredBy<SpireRankingModel>();
        Signal<TournamentRankingUpdatedSignal>().FiredBy<TournamentRankingModel>();
        // Both signals carry a RankingType, because one manipulator serves all rankings and
        // listeners have to filter by type.
        Signal<CurrentRankingUpdatedSignal>().FiredBy<CurrentRankingManipulator>();
        Signal<SearchResultUpdatedSignal>().FiredBy<CurrentRankingManipulator>();
    }

    /// <summary>
    /// The parameters of a handler have to match the type arguments of its command:
    /// GetCurrentRankCommand carries a RankingType, and SearchRankingCommand a type, a text and a
    /// callback.
    /// </summary>
    protected override void BindCommands()
    {
        Command<RequestTopPlayerRankingsCommand>().To((RankingController c) => c.RequestPlayerRanking);
        Command<RequestTopGuildRankingsCommand>().To((RankingController c) => c.RequestGuildRanking);
        // The current and the previous adventure have separate commands but fill the same model,
        // so the later request replaces what the earlier one showed. The spire lists work the same
        // way.
        Command<FellowshipAdventureGetCurrentRankingCommand>()
            .To((RankingController c) => c.RequestCurrentFellowshipAdventureRanking);
        Command<FellowshipAdventureGetPreviousRankingCommand>()
            .To((RankingController c) => c.RequestPreviousFellowshipAdventureRanking);
        Command<GetSpireRankingListCommand>().To((RankingController c) => c.RequestCurrentSpireRankingList);
        Command<GetPreviousSpireRankingListCommand>().To((RankingController c) => c.RequestPreviousSpireRankingList);
        Command<GetSpireRankingCommand>().To((RankingController c) => c.RequestSpireRanking);
        Command<RequestTopTournamentRankingsCommand>().To((RankingController c) => c.RequestTournamentRanking);
        Command<GetCurrentRankCommand>().To((RankingController c) => c.RequestCurrentRank);
        Command<SearchRankingCommand>().To((RankingController c) => c.SearchRanking);
    }

    protected override void BindModels()
    {
        Model<RankingOverviewSpriteResolver>().As<IRankingOverviewSpriteResolver>();
        Model<PlayerRankingModel>().As<IRankingDataProvider<PlayerRanking>>()
            .As<IRankingModelSetter<PlayerRanking>>(onlyFor: typeof(RankingController));
        Model<GuildRankingModel>().As<IRankingDataProvider<GuildRanking>>()
            .As<IRankingModelSetter<GuildRanking>>(onlyFor: typeof(RankingController));
        Model<FellowshipAdventureRankingModel>().As<IRankingDataProvider<FellowshipAdventureRanking>>()
            .As<IRankingModelSetter<FellowshipAdventureRanking>>(onlyFor: typeof(RankingController));
        Model<SpireRankingListModel>().As<IRankingDataProvider<SpireRankingList>>()
            .As<IRankingModelSetter<SpireRankingList>>(onlyFor: typeof(RankingController));
        Model<SpireRankingModel>()
            .As<ISpireRankingDataProvider>().As<ISpireRankingManipulator>(onlyFor: typeof(RankingController));
        Model<TournamentRankingModel>().As<IRankingDataProvider<TournamentRanking>>()
            .As<IRankingModelSetter<TournamentRanking>>(onlyFor: typeof(RankingController));
        // The controller can read the player's own ranks but not set them. It passes replies to
        // CurrentRankingManipulator, the consumer for which the setter is bound.
        Model<CurrentRankModel>().As<ICurrentRankDataProvider>()
            .As<ICurrentRankModelSetter>(onlyFor: typeof(CurrentRankingManipulator));
        Model<CurrentRankingManipulator>().As<ICurrentRankingManipulator>(onlyFor: typeof(RankingController));
        Model<RankingOverviewModel>().As<IRankingOverviewDataProvider>()
            .As<IRankingOverviewManipulator>(onlyFor: typeof(RankingController));
    }

    protected override void BindControllers() => Controller<RankingController>();
}
