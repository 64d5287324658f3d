using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Engine.Ui.Settings;

/// <summary>The top HUD of a game state, perhaps only for players who have unlocked a feature.</summary>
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
