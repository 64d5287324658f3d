/*
 * Gives a building the disconnected look when one of several conditions matches. The conditions
 * choose by type, state and guard; the connection itself isn't among their tests.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.Resources;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>Marks buildings that lack a connection, such as a street to the main hall.</summary>
public sealed class DisconnectionRules : Rule
{
    public DisconnectionRules(IRuleCreator create)
    {
        IsAny();
        // Culture is excepted here because the rules below admit it only for a reason, such as
        // production, prestige or provisions.
        When().ExceptTypes([CityEntityType.STREET, CityEntityType.WORKER_HUT, .. CULTURE_ENTITIES]);
        // There is no type filter, so streets, worker huts and plain culture match too while being
        // built or upgraded.
        When().InStates(CONSTRUCTION, UPGRADING);
        When().WithTypes(CULTURE_ENTITIES).WithGuard<IsProductionGuard>();
        When().WithTypes(CULTURE_ENTITIES).WithGuard<ProvidesPrestigeGuard>();
        When().WithTypes(CULTURE_ENTITIES).WithGuard<IsGivingProvisionResourceGuard>();

        IRuleCondition When()
        {
            var condition = create.Condition();
            AddRule(Looks(create).WithCondition(condition));
            return condition;
        }
    }

    /// <summary>
    /// Builds a new rule on each call, so every caller can attach a condition of its own.
    /// </summary>
    public static IRule Looks(IRuleCreator create) => create.All(
        create.NewRule<SetDisconnectedBubbleBehavior>(), create.NewRule<SetFlatViewDisconnectedBehavior>(),
        create.NewRule<SetDesaturationBehavior>());
}
