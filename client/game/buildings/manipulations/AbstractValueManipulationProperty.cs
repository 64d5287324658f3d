namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>A change to one number of a building's configuration. Changes from the server are valid for a limited time.</summary>
public abstract class AbstractValueManipulationProperty(double value, IValueManipulationAction action)
{
    /// <summary>The first moment when the change is valid, in UTC. <see cref="ValidTo"/> is the last moment.</summary>
    public DateTime ValidFrom { get; set; } = DateTime.MinValue;

    public DateTime ValidTo { get; set; } = DateTime.MaxValue;
    public bool IsInTimeRange => GameClock.UtcNow >= ValidFrom && GameClock.UtcNow <= ValidTo;

    /// <summary>Whether the change was applied in the last calculation.</summary>
    public bool WasProcessed { get; set; }

    /// <summary>Returns the changed value. Decimal places are cut off.</summary>
    public int ApplyTo(int original) => (int)action.ApplyAction(value, original);
}

public sealed class EvolveStageManipulationProperty(double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action);
