namespace Tessary.Client.Game.Spire.Rounds;

public enum SpireAvailabilityState
{
    Unavailable,
    Active,
    Coming,
    Completed,

    /// <summary>The player has reached a gate, and must wait until it can be opened.</summary>
    Gate,
}
