/*
 * Registers the rules for the player's own city that link producing buildings to bubbles and taps.
 * AddTo splits taps by yield: if the client knows the yield, ProductionClickRules handles them,
 * and if only the server does, a behavior that waits for the response takes over. The guards given
 * false on one side match those required on the other, so both sides have to change together.
 * ProductionEnterRules chooses between a collection and an idle bubble, and treats buildings that
 * use queues apart from the rest.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Decides what producing buildings show in the city, and how a tap collects their products.</summary>
public sealed class ProductionRules : OwnCityRules
{
    public override void AddTo(OwnCityBehaviorConfiguration city)
    {
        var create = city.Create;
        // Shared base for bubbles and taps: a producing type that also passes the production and
        // connection guards.
        var producer = create.Condition().WithTypes([.. PRODUCTION_ENTITIES, CityEntityType.EXPIRING, CityEntityType.TRADER])
            .WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        // The clone keeps the guards that are added for taps below out of the bubble rules.
        city.OnEnter(create.NewRuleClass<ProductionEnterRules>()
            .WithCondition(producer.Clone().InModes(OwnCityBehaviorConfiguration.EverydayModes)));
        // Leaves out the three cases that wait for the server. A building that makes ORCS while
        // the matching effect is active, for example, is skipped here and collected by the second
        // response rule below.
        city.OnClick(create.NewRuleClass<ProductionClickRules>()
            .WithCondition(producer.WithGuard<IsProducingRandomProductGuard>(false)
                .WithGuard<IsProducingResourceWhileEffectActive>(
                    false, EffectActionName.AW_RANDOM_SENTIENT_GOOD_ON_ORCS, ResourceType.ORCS)
                .WithGuard<IsProducingResourceWhileEffectActive>(
                    false, EffectActionName.AW_RANDOM_ASCENDED_GOOD_ON_COMMUNITY_WORK, ResourceType.COMMUNITY_WORK)));

        // Only the server knows what these buildings yield, so the collected resources are shown after its answer.
        city.OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingRandomProductGuard>()));
        city.OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingResourceWhileEffectActive>(
            true, EffectActionName.AW_RANDOM_SENTIENT_GOOD_ON_ORCS, ResourceType.ORCS)));
        city.OnClick(CollectWithResponse().WithCondition(Ready().WithGuard<IsProducingResourceWhileEffectActive>(
            true, EffectActionName.AW_RANDOM_ASCENDED_GOOD_ON_COMMUNITY_WORK, ResourceType.COMMUNITY_WORK)));

        IRule CollectWithResponse() => create.NewRule<CollectProductionWithResponseBehavior>();
        // Creates a new condition per call, so the guard added for one rule does not end up in
        // another.
        IRuleCondition Ready() => create.Condition()
            .InModes(CityActionState.AUTO_COLLECT).InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE);
    }
}

/// <summary>
/// Collects finished products when the player taps a building. If the storage is full, the player is told so instead.
/// </summary>
public sealed class ProductionClickRules : Rule
{
    public ProductionClickRules(IRuleCreator create)
    {
        // The same states lead to different behaviors by mode: DEFAULT deals with a full storage,
        // AUTO_COLLECT collects.
        var ready = create.Condition().InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE);
        AddRule(create.NewRule<SelectEntityIfStorageIsFullBehavior>()
            .WithCondition(ready.Clone().InModes(CityActionState.DEFAULT)));
        // Traders and buildings with queues each have their own resource provider. The default
        // entry has no condition of its own and would fit them too, so it stands last as the
        // fallback.
        AddRule(create.Any(
                Collect<TraderProductionResourceProvider>().WithCondition(create.Condition().WithTypes(CityEntityType.TRADER)),
                Collect<QueuedProductionResourceProvider>()
                    .WithCondition(create.Condition().WithTypes(PRODUCTION_QUEUE_USING_ENTITIES)),
                Collect<DefaultProductionResourceProvider>())
            .WithCondition(ready.InModes(CityActionState.AUTO_COLLECT)));

        IRule Collect<TProvider>() where TProvider : class, IProductionResourceProvider =>
            create.NewRule<CollectProductionBehavior>(create.DiContainer.Create<TProvider>());
    }
}

/// <summary>
/// Shows a bubble above buildings that have products to collect, or that wait for the player to start a production.
/// </summary>
public sealed class ProductionEnterRules : Rule
{
    public ProductionEnterRules(IRuleCreator create)
    {
        // Buildings with queues are left out because their bubble depends on the queue rather than
        // on their state.
        AddRule(create.NewRule<SetCollectionBubbleBehavior>().WithCondition(create.Condition()
            .InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE).ExceptTypes(PRODUCTION_QUEUE_USING_ENTITIES)));
        // Expired and automatic producers get no idle bubble, since the player has no production
        // to start there.
        AddRule(create.NewRule<SetIdleBubbleBehavior>().WithCondition(create.Condition()
            .InStates(IDLE).ExceptTypes([.. CULTURE_ENTITIES, .. PRODUCTION_QUEUE_USING_ENTITIES])
            .WithGuard<IsExpiredGuard>(false).WithGuard<IsAutoProducingGuard>(false)));
        // No state is asked for here; a collectable order in the queue is enough.
        AddRule(create.NewRule<SetCollectionBubbleBehavior>().WithCondition(create.Condition()
            .WithTypes(PRODUCTION_QUEUE_USING_ENTITIES).WithGuard<HasQueuedCollectableProductionGuard>()));
        // A building can be IDLE while its queue still has an order running or ready, so both must
        // be ruled out before the idle bubble appears.
        AddRule(create.NewRule<SetIdleBubbleBehavior>().WithCondition(create.Condition()
            .InStates(IDLE).WithTypes(PRODUCTION_QUEUE_USING_ENTITIES)
            .WithGuard<QueueProductionRunningGuard>(false).WithGuard<HasQueuedCollectableProductionGuard>(false)));
    }
}
