namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationActionFactory
{
    /// <exception cref="NotSupportedException">It is neither "multiply" nor "override".</exception>
    IValueManipulationAction GetPropertyAction(string type);
}
