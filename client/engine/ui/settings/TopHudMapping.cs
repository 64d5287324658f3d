/*
 * Filters the HUD entries by game state and keeps their order, on which GetTopHudTemplate relies
 * to pick the first match.
 */
namespace Tessary.Client.Engine.Ui.Settings;

public sealed class TopHudMapping
{
    [Wired] private readonly List<TopHudConfig> topHudConfigs = [];

    /// <summary>In the order they are written.</summary>
    public List<TopHudConfig> GetTopHudConfigForGameState(GameStateId gameStateId) =>
        topHudConfigs.FindAll(config => config.GetGameStateId() == gameStateId);
}
