/*
 * Marks a product change as one of the production time.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public sealed class ProductsProductionTimeManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);
