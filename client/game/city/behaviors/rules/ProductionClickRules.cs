/*
 * Splits the handling of a ready building by city mode: DEFAULT leads to
 * SelectEntityIfStorageIsFullBehavior, AUTO_COLLECT to CollectProductionBehavior. Within the
 * latter, the building's type decides only which provider predicts the yield.
 */
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Modes;
using static Tessary.Client.Game.City.Behaviors.Rules.CityEntityTypeSets;
using static Tessary.Client.Game.Buildings.Entities.CityEntityState;

namespace Tessary.Client.Game.City.Behaviors.Rules;

/// <summary>A building that is ready is collected by the sweep; a mere tap on it means that the storage is full.</summary>
public sealed class ProductionClickRules : Rule
{
    public ProductionClickRules(IRuleCreator create)
    {
        var ready = create.Condition().InStates(PRODUCTION_FINISHED, PRODUCING_COLLECTABLE);
        // InModes changes the condition it is called on, so this rule takes a clone; otherwise
        // both modes would end up in one shared condition.
        AddRule(create.NewRule<SelectEntityIfStorageIsFullBehavior>()
            .WithCondition(ready.Clone().InModes(CityActionState.DEFAULT)));
        // The default provider has no condition of its own and stands last, as the fallback for
        // other types.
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
