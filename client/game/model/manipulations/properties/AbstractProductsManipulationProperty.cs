/*
 * Adds a product option id to the value and action that go on to the base class.
 */
namespace Tessary.Client.Game.Model.Manipulations.Properties;

public abstract class AbstractProductsManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractValueManipulationProperty(value, action)
{
    public int OptionId => optionId;
}
