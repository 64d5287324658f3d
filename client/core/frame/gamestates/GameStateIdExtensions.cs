namespace Tessary.Client.Core.Frame.GameStates;

public static class GameStateIdExtensions
{
    /// <summary>Whether the state shows a city, the player's own or a visited one.</summary>
    public static bool IsCityBased(this GameStateId id) => id is GameStateId.City or GameStateId.Visiting;

    public static bool IsValidForInterstitials(this GameStateId id) => id is GameStateId.City;
}
