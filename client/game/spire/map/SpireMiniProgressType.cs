namespace Tessary.Client.Game.Spire.Map;

/// <summary>Says whether the player or the fellowship must make progress to reach the next crystal.</summary>
public enum SpireMiniProgressType
{
    PlayerProgress,
    FellowshipProgress,
}
