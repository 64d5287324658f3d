/*
 * Chooses between the collection bubble and the idle bubble, with one pair of rules for ordinary
 * buildings and one for queue users. The first pair goes by state, the second mainly by the queue
 * and what it holds.
 */
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Behaviors.Guards;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>The bubble of a building that produces: something to collect, or nothing to do.</summary>
public sealed class ProductionEnterRules : Rule
{
    public ProductionEnterRules(IRuleCreator create)
    {
        AddRule(create.NewRule<SetCollectionBubbleBehavior>().WithCondition(create.Condition()
            .InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE).ExceptTypes(PRODUCTION_QUEUE_USING_ENTITIES)));
        AddRule(create.NewRule<SetIdleBubbleBehavior>().WithCondition(create.Condition()
            .InStates(IDLE).ExceptTypes([.. CULTURE_ENTITIES, .. PRODUCTION_QUEUE_USING_ENTITIES])
            .WithGuard<IsExpiredGuard>(false).WithGuard<IsAutoProducingGuard>(false)));
        // No state is required, since the guard also approves resources queued while the building
        // is in another state.
        AddRule(create.NewRule<SetCollectionBubbleBehavior>().WithCondition(create.Condition()
            .WithTypes(PRODUCTION_QUEUE_USING_ENTITIES).WithGuard<HasQueuedCollectableProductionGuard>()));
        // IDLE isn't enough for a queue user: with resources waiting, the rule above would match
        // as well and set its own bubble.
        AddRule(create.NewRule<SetIdleBubbleBehavior>().WithCondition(create.Condition()
            .InStates(IDLE).WithTypes(PRODUCTION_QUEUE_USING_ENTITIES)
            .WithGuard<QueueProductionRunningGuard>(false).WithGuard<HasQueuedCollectableProductionGuard>(false)));
    }
}
