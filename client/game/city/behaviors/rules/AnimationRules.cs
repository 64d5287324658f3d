/*
 * Lists, as alternatives, the cases in which a building gets PlayingAnimationBehavior. Each When
 * call adds a rule with a new condition and returns that condition, and the chained calls then
 * narrow it. The cases are split by what shows that a type is at work: its state, its queue, its
 * connection or an active effect.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>Animates buildings that are at work. One matching condition is enough.</summary>
public sealed class AnimationRules : Rule
{
    public AnimationRules(IRuleCreator create)
    {
        IsAny();
        // Queue users are left out here because the next rule judges them by their queue and not
        // by their state.
        When().InStates(PRODUCING).ExceptTypes(PRODUCTION_QUEUE_USING_ENTITIES)
            .WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        When().WithTypes(PRODUCTION_ENTITIES)
            .WithGuard<QueueProductionRunningGuard>().WithGuard<IsProductionGuard>().WithGuard<ConnectedGuard>();
        When().ExceptStates(CONSTRUCTION, UPGRADING).WithTypes(CityEntityType.ANCIENT_WONDER)
            .WithGuard<IsProductionGuard>(false).WithGuard<ConnectedGuard>();
        When().InStates(IDLE).WithTypes(CityEntityType.PORTAL).WithGuard<IsProductionGuard>(false).WithGuard<ConnectedGuard>();
        // Culture that gives neither prestige nor provisions animates without a connection; the
        // two rules below demand one from culture that gives either.
        When().ExceptStates(PRODUCTION_FINISHED).WithTypes(CULTURE_ENTITIES)
            .WithGuard<ProvidesPrestigeGuard>(false).WithGuard<IsGivingProvisionResourceGuard>(false);
        When().WithTypes(CULTURE_ENTITIES).WithGuard<ConnectedGuard>().WithGuard<ProvidesPrestigeGuard>();
        When().WithTypes(CULTURE_ENTITIES).WithGuard<ConnectedGuard>().WithGuard<IsGivingProvisionResourceGuard>();
        When().WithTypes(CityEntityType.TRADER).WithGuard<ShouldTraderAnimateGuard>().WithGuard<ConnectedGuard>();
        When().InStates(PRODUCING, PRODUCING_COLLECTABLE).WithTypes(CityEntityType.EXPIRING)
            .WithGuard<IsProductionGuard>().WithGuard<HasActiveEffectGuard>();
        When().WithTypes(CityEntityType.EXPIRING)
            .WithGuard<IsProductionGuard>(false).WithGuard<IsExpiredGuard>(false).WithGuard<HasActiveEffectGuard>();

        // The condition is still empty when the rule receives it, so the rule has to work with
        // this same object for the later calls to count.
        IRuleCondition When()
        {
            var condition = create.Condition();
            AddRule(create.NewRule<PlayingAnimationBehavior>().WithCondition(condition));
            return condition;
        }
    }
}
