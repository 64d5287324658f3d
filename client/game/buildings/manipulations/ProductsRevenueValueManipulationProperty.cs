/*
 * Marks a product change as one of the yielded amounts.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class ProductsRevenueValueManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);
