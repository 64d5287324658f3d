/*
 * Carries a resource type of its own, besides the value, action and option id that it passes on to
 * the products base class.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Model.Manipulations.Properties;

/// <summary>Makes the product yield this kind alone.</summary>
public sealed class ProductsRevenueTypeManipulationProperty(
    ResourceType type, double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId)
{
    public ResourceType ResourceType => type;
}
