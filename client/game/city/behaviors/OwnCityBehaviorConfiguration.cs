using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Guards;
using Tessary.Client.Game.City.Behaviors.Rules;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors;

/// <summary>What the buildings of the player's own city show, and what tapping them does.</summary>
public sealed class OwnCityBehaviorConfiguration(IRuleCreator ruleCreator) : BehaviorRuleConfiguration(ruleCreator)
{
    private static readonly CityActionState[] EverydayModes = [CityActionState.DEFAULT, CityActionState.AUTO_COLLECT];

    private static readonly CityActionState[] AnimatedModes = [.. EverydayModes, CityActionState.SPELL];

    protected override void Configure()
    {
        ConfigureGeneralRules();
        OnEnter(Create.NewRuleClass<DisconnectionRules>()
            .WithCondition(Create.Condition().ExceptModes(CityActionState.SPELL).WithGuard<ConnectedGuard>(false)));
        OnEnter(DisconnectionRules.Looks(Create)
            .WithCondition(Create.Condition().InModes(CityActionState.SPELL).WithGuard<ConnectedGuard>(false)));
        ConfigureProductionBuilding();
        ConfigureMainHall();
        ConfigureBuildersHut();
        OnEnter(Create.NewRuleClass<CultureEnterRules>()
            .WithCondition(Create.Condition().WithTypes([.. CULTURE_ENTITIES, CityEntityType.EXPIRING])));
        ConfigureExpansions();
        ConfigureSpells();
        OnEnter(Create.NewRuleClass<AnimationRules>().WithCondition(Create.Condition().InModes(AnimatedModes)));
    }

    private void ConfigureGeneralRules()
    {
        OnEnter(Create.NewRule<ShowFlatEntityBehavior>().WithCondition(Create.Condition()
            .InModes([.. CityDisplayConstants.ValidFlatViewDisplayStates]).ExceptTypes(CityEntityType.STREET)));
        OnClick(Create.NewRule<SelectEntityBehavior>().WithCondition(Create.Condition()
            .InModes(CityActionState.DEFAULT).InStates(PRODUCING, IDLE, CONSTRUCTION, UPGRADING)
            .ExceptTypes(CityEntityType.STREET, CityEntityType.TOWN_HALL)));
    }

    private void ConfigureProductionBuilding()
    {
        var producer = Create.Condition().WithTypes([.. PRODUCTION_ENTITIES, CityEntityType.EXPIRING, CityEntityType.TRADER])
            .WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        OnEnter(Create.NewRuleClass<ProductionEnterRules>().WithCondition(producer.Clone().InModes(EverydayModes)));
        OnClick(Create.NewRuleClass<ProductionClickRules>()
            .WithCondition(producer.WithGuard<IsProducingRandomProductGuard>(false)
                .WithGuard<IsProducingResourceWhileEffectActive>(
                    false, EffectActionName.AW_RANDOM_SENTIENT_GOOD_ON_ORCS, ResourceType.ORCS)
                .WithGuard<IsProducingResourceWhileEffectActive>(
                    false, EffectActionName.AW_RANDOM_ASCENDED_GOOD_ON_COMMUNITY_WORK, ResourceType.COMMUNITY_WORK)));

        OnEnter(Create.NewRuleClass<WishingWellEnterRules>().WithCondition(Create.Condition().WithGuard<IsProducingRandomProductGuard>()));

        // Only the server knows what these bring.
        OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingRandomProductGuard>()));
        OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingResourceWhileEffectActive>(
            true, EffectActionName.AW_RANDOM_SENTIENT_GOOD_ON_ORCS, ResourceType.ORCS)));
        OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingResourceWhileEffectActive>(
            true, EffectActionName.AW_RANDOM_ASCENDED_GOOD_ON_COMMUNITY_WORK, ResourceType.COMMUNITY_WORK)));

        IRule CollectWithResponse() => Create.NewRule<CollectProductionWithResponseBehavior>();
        IRuleCondition Ready() => Create.Condition()
            .InModes(CityActionState.AUTO_COLLECT).InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE);
    }

    private void ConfigureMainHall()
    {
        var hall = Create.Condition().WithTypes(CityEntityType.TOWN_HALL);
        OnEnter(Create.NewRuleClass<MainhallEnterRules>().WithCondition(hall));
        OnClick(Create.NewRuleClass<MainhallClickRules>().WithCondition(hall));
    }

    private void ConfigureBuildersHut()
    {
        var hut = Create.Condition().WithTypes(CityEntityType.WORKER_HUT);
        OnEnter(Create.NewRuleClass<BuildersHutEnterRules>().WithCondition(hut));
        OnClick(Create.NewRuleClass<BuildersHutClickRules>().WithCondition(hut));
    }

    private void ConfigureExpansions()
    {
        var plot = Create.Condition().InModes(CityActionState.EXPANSION, CityActionState.MOVE_ENTITY).WithTypes(EXPANSIONS);
        OnEnter(Create.NewRule<ShowEntityBehavior>().WithCondition(plot));
        OnClick(Create.NewRule<SelectEntityBehavior>().WithCondition(plot));
    }

    private void ConfigureSpells()
    {
        var target = Create.Condition()
            .InModes(CityActionState.SPELL).ExceptTypes(CityEntityType.STREET).WithGuard<CanCastSpellGuard>();
        OnEnter(Create.NewRule<SetSpellBubbleBehavior>().WithCondition(target));
        OnEnter(Create.NewRule<SetSpellEffectBubbleBehavior>().WithCondition(
            Create.Condition().ExceptStates(CONSTRUCTION, UPGRADING).WithGuard<HasActiveSpellsGuard>()));
        OnClick(Create.NewRule<CastSpellBehavior>().WithCondition(target));
    }
}
