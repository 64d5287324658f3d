/*
 * Carries the resource that a product yields after the change, while the inherited value and
 * action decide the amount.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>Makes the product yield this kind alone.</summary>
public sealed class ProductsRevenueTypeManipulationProperty(
    ResourceType type, double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId)
{
    public ResourceType ResourceType => type;
}
