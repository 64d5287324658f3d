/*
 * Builds a table of named conditions that decide, from an entity's state, type and guards, whether
 * something in the user interface applies. Init fills it group by group; an entry is registered
 * first and then narrowed by chained calls on that same object. The conditions are made without a
 * container, yet their guards can only be created by one, so SetContainer has to follow Init and
 * come before the first evaluation of a condition with guards. Everything chained to a condition
 * must hold, and its guards are asked in the order of the chain.
 */
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.City.Behaviors.Guards;
using Tessary.Client.Game.Research.Features;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>The conditions that the tabs of windows and the buttons of buildings name in their templates.</summary>
public sealed class CityEntityTabDataProvider : TabDataProvider<IRuleCondition>
{
    /// <summary>
    /// Both values reach a guard's constructor through the guardArgs of WithGuard.
    /// </summary>
    private const int TRADER_UPGRADE_SECTION = 11, MERCHANTS_LEVEL = 7;

    /// <summary>
    /// Kept in addition to the named data, so that SetContainer can reach the conditions again.
    /// </summary>
    private readonly List<IRuleCondition> conditions = [];

    public override void Init()
    {
        AddStates();
        AddConfigurations();
        AddFeatures();
        AddRankings();
        // Nothing is chained here, so the condition has no filter and no guard and holds for any
        // input, even a null entity.
        Add(CommonTabDataProvider.NO_CONDITION);
    }

    /// <summary>
    /// Reaches only the conditions that are already in the list. A repeated call makes them drop
    /// the guards that the earlier container created.
    /// </summary>
    public override void SetContainer(Container container) => conditions.ForEach(condition => condition.SetContainer(container));

    private void AddStates()
    {
        // Not the exact opposite of the next entry: both need ConnectedGuard to approve, so an
        // unconnected building satisfies neither.
        Add("State/in-construction").InStates(CONSTRUCTION, UPGRADING).WithGuard<ConnectedGuard>();
        Built("State/not-in-construction").WithGuard<ConnectedGuard>();
        Add("State/idle").InStates(IDLE).WithGuard<ConnectedGuard>();
        Add("State/idle-not-auto-production").InStates(IDLE).WithGuard<IsAutoProducingGuard>(false).WithGuard<ConnectedGuard>();
        Add("State/producing").InStates(PRODUCING).WithGuard<ConnectedGuard>();
        Add("State/producing-collectable-finished")
            .InStates(PRODUCING, PRODUCING_COLLECTABLE, PRODUCTION_FINISHED).WithGuard<ConnectedGuard>();
        Add("State/producing-collectable-finished-idle")
            .InStates(PRODUCING, PRODUCING_COLLECTABLE, PRODUCTION_FINISHED, IDLE).WithGuard<ConnectedGuard>();
    }

    private void AddConfigurations()
    {
        Built("EntityConfig/max-level-not-reached-and-not-in-construction").WithGuard<CityEntityMaxLevelNotReachedGuard>();
        Built("EntityConfig/is-evolving-building-not-max-stage-and-not-in-construction")
            .WithGuard<IsEvolvingBuildingGuard>().WithGuard<ConnectedGuard>()
            .WithGuard<EvolvingBuildingMaxStageNotReachedGuard>();
        Built("EntityConfig/is-evolving-building-and-not-in-construction")
            .WithGuard<IsEvolvingBuildingGuard>().WithGuard<ConnectedGuard>();
        // ConnectedGuard is not asked here, so an unconnected building can pass, unlike in the
        // next two entries.
        Add("EntityConfig/can-produce-and-idle").InStates(IDLE).WithGuard<IsProductionGuard>();
        Built("EntityConfig/can-produce").WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        Add("EntityConfig/can-produce-and-idle-and-connected-and-not-expired")
            .InStates(IDLE).WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>(false);
        Built("EntityConfig/can-not-produce-not-expired")
            .WithGuard<IsProductionGuard>(false).WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>(false);
        // The type is checked before the guards, so here IsExpiredGuard is asked only about
        // EXPIRING buildings.
        Built("EntityConfig/is-expired")
            .WithTypes(CityEntityType.EXPIRING).WithGuard<ConnectedGuard>().WithGuard<IsExpiredGuard>();
        Built("State/is-auto-prducing").WithGuard<ConnectedGuard>().WithGuard<IsAutoProducingGuard>();
    }

    private void AddFeatures()
    {
        Built("Trader/can-upgrade")
            .WithGuard<CityEntityMaxLevelNotReachedGuard>()
            .WithGuard<TechnologySectionUnlockedGuard>(true, TRADER_UPGRADE_SECTION);
        Built("Trader/can-use-merchants").WithGuard<ConnectedGuard>().WithGuard<HasReachedLevel>(true, MERCHANTS_LEVEL);
        // This entry and the next two name no state or type, so the guard alone decides, and it
        // must cope with a null entity.
        Add("Guilds/can-manage-candidates").WithGuard<GuildCanManageCandidates>();
        Add("Tournament/is-active").WithGuard<TournamentIsActive>();
        Add("Tournament/is-inactive").WithGuard<TournamentIsInactive>();
        Built("AncientWonders/is-researchable")
            .WithTypes(CityEntityType.ANCIENT_WONDER).WithGuard<ResearchableGuard>().WithGuard<ConnectedGuard>();
        AddBuildingFeature("MagicAcademy/can-craft", FeatureId.CRAFTING);
        AddBuildingFeature("MagicAcademy/has-cauldron", FeatureId.CAULDRON);
        AddBuildingFeature("BuildersHut/can-see-video-ads", FeatureId.VIDEO_AD);
    }

    private void AddRankings()
    {
        Add("Ranking/Has-fellowship-unlocked").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.FELLOWSHIP);
        // Needs the feature unlocked and the player outside a fellowship. The teasers below need
        // the reverse: the feature still locked and the player inside a fellowship.
        Add("Ranking/Should-tease-fellowship")
            .WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.FELLOWSHIP).WithGuard<IsInFellowshipGuard>(false);
        AddTeaser("Ranking/Should-tease-spire-feature", FeatureId.SPIRE);
        AddTeaser("Ranking/Should-tease-tournament-feature", FeatureId.TOURNAMENTS_TECH);
        AddTeaser("Ranking/Should-tease-fellowship-adventure-feature", FeatureId.MULTIPLAYER_EVENTS);
        Add("Ranking/Can-access-spire-ranking").WithGuard<CanAccessRankingGuard>(true, FeatureId.SPIRE);
        Add("Ranking/Can-access-fellowship-adventure-ranking")
            .WithGuard<CanAccessRankingGuard>(true, FeatureId.MULTIPLAYER_EVENTS);
        Add("Ranking/Can-access-tournament-ranking").WithGuard<CanAccessRankingGuard>(true, FeatureId.TOURNAMENTS_TECH);
        Add("Spire/Can-access-spire").WithGuard<HasUnlockedFeatureGuard>(true, FeatureId.SPIRE);
    }

    private void AddBuildingFeature(string name, FeatureId feature) =>
        Built(name).WithGuard<ConnectedGuard>().WithGuard<HasUnlockedFeatureGuard>(true, feature);

    private void AddTeaser(string name, FeatureId feature) =>
        Add(name).WithGuard<HasUnlockedFeatureGuard>(false, feature).WithGuard<IsInFellowshipGuard>();

    /// <summary>
    /// Names only the two states to reject, so any other state passes, and so does a null state.
    /// Chaining InStates to the result would change nothing, because excepted states take
    /// precedence over allowed ones.
    /// </summary>
    private IRuleCondition Built(string name) => Add(name).ExceptStates(CONSTRUCTION, UPGRADING);

    private RuleCondition Add(string name)
    {
        var condition = new RuleCondition();
        // The list, the named data and the caller share this one object. That is why filters
        // chained after the return still reach the registered condition; a chained method that
        // returned a copy would leave the registered one unfiltered.
        conditions.Add(condition);
        AddData(name, condition);
        return condition;
    }
}
