/*
 * Shows a sign while no scouting is under way. It starts hidden and is first evaluated when a
 * scout signal arrives, which makes Refresh read the scouting model again.
 */
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Reminds the player when the scout has nothing to do.</summary>
public sealed class ScoutIndicatorView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node scoutingIndicator = null!;
    [Wired] private readonly float animationDuration = 0.5f;

    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;

    [Inject]
    private void Listen(WorldMapCurrentScoutUpdateSignal scoutUpdated)
    {
        Subscribe(scoutUpdated, _ => Refresh());
        scoutingIndicator.SetActive(false);
    }

    private void Refresh()
    {
        var wasShown = scoutingIndicator.ActiveSelf;
        scoutingIndicator.SetActive(!scouting.IsScouting);
        // Only the change from hidden to shown is animated. Without this test, a signal that
        // changes nothing would shrink the sign to zero and let it grow again.
        if (wasShown || scouting.IsScouting)
            return;
        scoutingIndicator.LocalScale = Vector2.Zero;
        scoutingIndicator.TweenScale(Vector2.One, animationDuration).WithEase(Ease.OutBack).For(scoutingIndicator);
    }
}
