using Tessary.Client.Core.Content.StaticData.Components.Handlers;

namespace Tessary.Client.Core.Content.StaticData.Components;

public sealed class StaticDataHandlerConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<StaticDataHandlerRegistry>().As<IStaticDataHandlerRegistry>();

    protected override void BindControllers()
    {
        Controller<ChestConditionsStaticDataHandler>();
        Controller<ChestCostsStaticDataHandler>();
        Controller<ChestRewardsStaticDataHandler>();
        Controller<ChestsStaticDataHandler>();
        Controller<EventIntroStaticDataHandler>();
        Controller<HelpDataStaticDataHandler>();
        Controller<SeasonPassLevelsStaticDataHandler>();
        Controller<WaypointPositionsStaticDataHandler>();
        Controller<WeightedRewardsStaticDataHandler>();
        Controller<CurrencyEventsStaticDataHandler>();
        Controller<EventLeagueStaticDataHandler>();
        Controller<RoyalPassPrizesStaticDataHandler>();
        Controller<CheckpointRewardsStaticDataHandler>();
        Controller<TileEventToolStaticDataHandler>();
        Controller<QuestMilestoneStaticDataHandler>();
        Controller<KeyDialogStaticDataHandler>();
        Controller<MergeablesStaticDataHandler>();
        Controller<MergeCellOrderStaticDataHandler>();
        Controller<MergeChainsStaticDataHandler>();
        Controller<SpireCrystalsStaticDataHandler>();
        Controller<SpireLevelsStaticDataHandler>();
        Controller<SpireMapPointStaticDataHandler>();
        Controller<SpireMysteryChestsStaticDataHandler>();
        Controller<SpireWaypointsStaticDataHandler>();
        Controller<CauldronBasicValuesStaticDataHandler>();
        Controller<ChallengeEventConfigStaticDataHandler>();
        Controller<SpireItemStaticDataHandler>();
    }
}
