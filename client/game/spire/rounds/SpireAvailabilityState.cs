namespace Tessary.Client.Game.Spire.Rounds;

public enum SpireAvailabilityState
{
    Unavailable,
    Active,
    Coming,
    Completed,

    /// <summary>The player has reached a gate, but has not passed it yet.</summary>
    Gate,
}
