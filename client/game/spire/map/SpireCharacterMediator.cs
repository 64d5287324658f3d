/*
 * Places the player's figure on the spire map and walks it along encounter paths. Place sets it at
 * once where the helper says, while MoveNextTo and MoveOntoEncounter go through Walk, which allows
 * one tween at a time. They share the walk field: Place kills that tween, and Walk refuses while
 * it plays.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Spire.Map;

/// <summary>The player's figure on the map. While it walks, the methods do nothing and never call their callbacks.</summary>
public interface ISpireCharacter
{
    /// <summary>Walks to the place next to the encounter.</summary>
    void MoveNextTo(int encounterId, Action callback);

    void MoveOntoEncounter(int encounterId, Action callback);
}

public sealed class SpireCharacterMediator : SceneObjectWithSignalSubscriber, ISpireCharacter
{
    private const float POSITION_ACCURACY = 0.0001f;

    [Wired] private readonly float secondsPerUnit = 0.45f;

    [Inject] private readonly ISpireCharacterHelper helper = null!;
    [Inject] private readonly ISpireDataProvider spire = null!;
    [Inject] private readonly ISettings settings = null!;

    private Tween? walk;

    /// <summary>
    /// Leaves out the last position of the path, which MoveOntoEncounter covers.
    /// </summary>
    public void MoveNextTo(int encounterId, Action callback) => Walk(LayoutOf(encounterId).GetPathNextToEncounter(), callback);

    public void MoveOntoEncounter(int encounterId, Action callback) => Walk([LayoutOf(encounterId).GetEndPosition()], callback);

    protected override void OnStart() => Place();

    [Inject]
    private void Initialize(
        SpireMapUpdatedSignal mapUpdated, SpireDataUpdatedSignal dataUpdated, GameStateChangedSignal stateChanged)
    {
        Subscribe(mapUpdated, Place);
        Subscribe(dataUpdated, () =>
        {
            // After a victory, puts the player's character next to the encounter.
            if (spire.GetActiveSpirePoint()?.StatePointState == SpirePointState.Rewarding)
                Place();
        });
        Subscribe(stateChanged, state =>
        {
            if (state == GameStateId.Spire)
                Place();
        });
    }

    private SpireEncounterImageData LayoutOf(int encounterId) =>
        settings.GetSpireEncounterImageData(spire.GetAssetId(), encounterId);

    private void Place()
    {
        // A walk still running would move the node away again after it was placed.
        walk?.Kill();
        Node.Position = helper.GetPlayerPosition();
    }

    private void Walk(List<Vector2> path, Action callback)
    {
        if (walk is { IsPlaying: true })
            return;
        // Straight distance to the end of the path, not the length of the path. At 0.45 seconds
        // per unit, 2 units take 0.9 seconds; 0.5 units would take 0.225 and are raised to 0.3,
        // and 10 units are cut to 2 seconds.
        var length = Vector2.Distance(Node.Position, path[^1]);
        if (length < POSITION_ACCURACY)
            callback();
        else
            walk = Node.TweenPath(path, Math.Clamp(length * secondsPerUnit, 0.3f, 2)).WithEase(Ease.InOutSine)
                .OnComplete(callback);
    }
}
