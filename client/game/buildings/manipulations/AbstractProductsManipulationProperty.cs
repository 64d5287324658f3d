/*
 * Changes to a single product of a building, which is found by its option id.
 * ValueManipulationEntry looks at the class of a property to decide whether the production time,
 * the amounts or the kind of the yield changes, so the subclasses need hardly any code of their
 * own.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

public abstract class AbstractProductsManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractValueManipulationProperty(value, action)
{
    public int OptionId => optionId;
}

public sealed class ProductsProductionTimeManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);

public sealed class ProductsRevenueValueManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);

/// <summary>Replaces everything that a product yields with a single resource.</summary>
public sealed class ProductsRevenueTypeManipulationProperty(
    ResourceType type, double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId)
{
    public ResourceType ResourceType => type;
}
