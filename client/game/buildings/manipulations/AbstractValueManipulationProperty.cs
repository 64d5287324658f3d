namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>A change to one number of a building's configuration. Changes from the server are valid for a limited time.</summary>
public abstract class AbstractValueManipulationProperty(double value, IValueManipulationAction action)
{
    /// <summary>In UTC, and included; so is <see cref="ValidTo"/>.</summary>
    public DateTime ValidFrom { get; set; } = DateTime.MinValue;

    public DateTime ValidTo { get; set; } = DateTime.MaxValue;
    public bool IsInTimeRange => GameClock.UtcNow >= ValidFrom && GameClock.UtcNow <= ValidTo;

    /// <summary>It took part in the last computation.</summary>
    public bool WasProcessed { get; set; }

    /// <summary>Cuts toward zero.</summary>
    public int ApplyTo(int original) => (int)action.ApplyAction(value, original);
}

public sealed class EvolveStageManipulationProperty(double value, IValueManipulationAction action)
    : AbstractValueManipulationProperty(value, action);
