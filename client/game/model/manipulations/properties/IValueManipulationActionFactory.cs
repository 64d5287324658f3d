namespace Tessary.Client.Game.Model.Manipulations.Properties;

public interface IValueManipulationActionFactory
{
    /// <exception cref="NotSupportedException">It is neither "multiply" nor "override".</exception>
    IValueManipulationAction GetPropertyAction(string type);
}
