/*
 * Turns the action name sent by the server into the arithmetic for a change. A property keeps the
 * action it was given and calls it with its own value and the original number.
 */
namespace Tessary.Client.Game.Buildings.Manipulations;

public interface IValueManipulationAction
{
    double ApplyAction(double value, int original);
}

public interface IValueManipulationActionFactory
{
    /// <exception cref="NotSupportedException">The type is neither "multiply" nor "override".</exception>
    IValueManipulationAction GetPropertyAction(string type);
}

public sealed class ValueManipulationActionFactory : IValueManipulationActionFactory
{
    /// <summary>
    /// Both actions hold no state, so one instance of each can serve all properties.
    /// </summary>
    private readonly ValueManipulationMultiplyAction multiply = new();
    private readonly ValueManipulationOverrideAction replace = new();

    public IValueManipulationAction GetPropertyAction(string type) => type switch
    {
        "multiply" => multiply,
        "override" => replace,
        _ => throw new NotSupportedException($"The manipulation action '{type}' is not supported."),
    };

    private sealed class ValueManipulationMultiplyAction : IValueManipulationAction
    {
        /// <summary>
        /// A value of 0.8 turns 250 into 200, so values below 1 reduce the number.
        /// </summary>
        public double ApplyAction(double value, int original) => original * value;
    }

    private sealed class ValueManipulationOverrideAction : IValueManipulationAction
    {
        /// <summary>
        /// The original is ignored, so a value of 50 gives 50 whatever was there before.
        /// </summary>
        public double ApplyAction(double value, int original) => value;
    }
}
