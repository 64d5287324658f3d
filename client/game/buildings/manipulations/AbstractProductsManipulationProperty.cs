namespace Tessary.Client.Game.Buildings.Manipulations;

public abstract class AbstractProductsManipulationProperty(double value, IValueManipulationAction action, int optionId)
    : AbstractValueManipulationProperty(value, action)
{
    public int OptionId => optionId;
}
