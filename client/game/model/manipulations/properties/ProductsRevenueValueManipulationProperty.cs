/*
 * Adds no members; its type alone marks the value as meant for an option's revenue.
 */
namespace Tessary.Client.Game.Model.Manipulations.Properties;

public sealed class ProductsRevenueValueManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractProductsManipulationProperty(value, action, optionId);
