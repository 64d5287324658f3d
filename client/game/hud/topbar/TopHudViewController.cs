using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Shows the top bar that belongs to the current game state.</summary>
public sealed class TopHudViewController(
    ISettings settings,
    Container container,
    IFeatureModelDataProvider features,
    GameStateChangedSignal stateChanged,
    FeaturesUpdatedSignal featuresUpdated) : QuorController
{
    private GameStateId? state;
    private Node? currentHud;
    private Template? currentTemplate;

    protected override void SubscribeToBus()
    {
        Subscribe(stateChanged, id => UpdateTopHudTemplate(id));
        Subscribe(featuresUpdated, () => UpdateTopHudTemplate(state));
    }

    // Removes the bar at the logout. Otherwise, the next session could show a bar before the player's resources arrive.
    protected override void Invalidate() => UpdateTopHudTemplate(null);

    private void UpdateTopHudTemplate(GameStateId? gameStateId)
    {
        state = gameStateId;
        var template = gameStateId is { } id ? settings.GetTopHudTemplate(id, features) : null;
        if (template == currentTemplate && currentHud.IsAlive())
            return;
        currentHud.OrNull()?.Destroy();
        currentHud = template is null ? null : container.Instantiate(template, null);
        currentTemplate = template;
    }
}
