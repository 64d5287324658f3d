namespace Tessary.Client.Game.Spire.Rounds;

public enum SpireAvailabilityState
{
    Unavailable,
    Active,
    Coming,
    Completed,

    /// <summary>A gate keeps the player waiting.</summary>
    Gate,
}
