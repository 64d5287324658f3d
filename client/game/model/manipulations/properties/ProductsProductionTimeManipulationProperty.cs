/*
 * Adds no members; its type alone marks the value as meant for an option's production time.
 */
namespace Tessary.Client.Game.Model.Manipulations.Properties;

public sealed class ProductsProductionTimeManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);
