using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud;

/// <summary>
/// Assigns a top bar to a game state. With a feature id, only players who have unlocked the feature get the bar.
/// </summary>
public sealed class TopHudConfig
{
    private const string NO_FEATURE_SPECIFIED = "none";

    [Wired] private readonly Template? hudTemplate;
    [Wired] private readonly GameStateId gameStateId;
    [Wired] private readonly string featureId = NO_FEATURE_SPECIFIED;

    public GameStateId GetGameStateId() => gameStateId;

    public Template? GetTemplate() => hudTemplate;

    public FeatureId? GetFeatureId() =>
        featureId == "" || featureId.Equals(NO_FEATURE_SPECIFIED, StringComparison.OrdinalIgnoreCase)
        ? null
        : FeatureId.GetFeatureIdById(featureId);
}

public sealed class TopHudMapping
{
    [Wired] private readonly List<TopHudConfig> topHudConfigs = [];

    public List<TopHudConfig> GetTopHudConfigForGameState(GameStateId gameStateId) =>
        topHudConfigs.FindAll(config => config.GetGameStateId() == gameStateId);
}

public static class TopHudSettings
{
    /// <summary>
    /// Returns the top bar for a game state. If an unlocked feature has its own bar, returns the feature's bar.
    /// </summary>
    public static Template? GetTopHudTemplate(
        this ISettings settings, GameStateId gameStateId, IFeatureModelDataProvider features)
    {
        var configs = settings.Load<TopHudMapping>(nameof(TopHudMapping))?.GetTopHudConfigForGameState(gameStateId) ?? [];
        return (configs.Find(config => config.GetFeatureId() is { } feature && features.IsFeatureUnlocked(feature))
            ?? configs.Find(config => config.GetFeatureId() is null))?.GetTemplate();
    }
}
