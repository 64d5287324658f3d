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

/// <summary>Makes the product yield this kind alone.</summary>
public sealed class ProductsRevenueTypeManipulationProperty(
    ResourceType type, double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId)
{
    public ResourceType ResourceType => type;
}
