namespace Tessary.Client.Game.Spire.Map;

/// <summary>Whose progress the next crystal waits for.</summary>
public enum SpireMiniProgressType
{
    PlayerProgress,
    FellowshipProgress,
}
