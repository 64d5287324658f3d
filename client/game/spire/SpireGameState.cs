/*
 * Loads the spire in stages: first its map data, then the encounter and any running battle, and
 * last the bundles and the scene. The order matters, because the active point that selects the
 * encounter comes from the map data. The waits for the server also end when the spire closes.
 */
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Game.Army.Battles;

namespace Tessary.Client.Game.Spire;

/// <summary>The screen of the spire. Loading waits for the spire's data from the server.</summary>
public sealed class SpireGameState(
    LoadingWaits waits,
    SpireGetDataCommand getData,
    SpireGetEncounterCommand getEncounter,
    GetSpireBattleStateCommand getBattleState,
    ISpireDataProvider spire,
    IBattleResultModelDataProvider battleResults,
    IRunningActivitiesModelDataProvider runningActivities) : GameState(GameStateId.Spire)
{
    /// <summary>
    /// Set by SpireDataUpdatedSignal. Without the reset on unload and logout, an earlier answer
    /// would end the next load's first wait at once.
    /// </summary>
    private bool isSpireDataUpdated;

    public override IEnumerator Load()
    {
        waits.Ask(getData.Execute);
        yield return waits.UntilAnswered(() => isSpireDataUpdated || IsClosed(), "the spire");
        // The point that was active at the last encounter request, or null if there was none.
        int? asked = null;
        var battle = runningActivities.GetRunningBattle();
        waits.Ask(() =>
        {
            AskForEncounter();
            if (battle is not null)
                getBattleState.Execute(battle.BattleId);
        });
        if (battle is not null)
            yield return waits.UntilAnswered(
                () => battleResults.GetBattleResult() is not null || IsClosed(), "the running battle");
        yield return waits.UntilAnswered(() => HasEncounter() || IsClosed(), "the spire's encounter");
        // If the spire closed before the encounter arrived, loading ends here, before bundles and
        // scene.
        if (!spire.HasEncounterData())
            yield break;
        yield return waits.ForRequiredBundles(BundleConfigStrategy.SPIRE);
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.Spire);
        yield return base.Load();

        // Loading stops waiting once the spire has closed, because the server then refuses the requests.
        bool IsClosed() => !spire.IsOpen();

        // If new data has moved the player to another map point, requests the encounter at that point.
        bool HasEncounter()
        {
            // If 5 was asked for and new data makes 6 active, this asks again and remembers 6, so
            // the next check does not repeat the request.
            if (spire.GetActiveSpirePoint()?.Id != asked)
                waits.Ask(AskForEncounter);
            // A stored encounter counts only if its index is the active point; a gate needs none.
            return spire.HasEncounterData();
        }

        void AskForEncounter()
        {
            getEncounter.Execute();
            asked = spire.GetActiveSpirePoint()?.Id;
        }
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        isSpireDataUpdated = false;
        // Loading can end before the scene is there, so it is unloaded only if loaded.
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.Spire);
        yield return base.Unload(nextState);
    }

    [Inject]
    private void Initialize(SpireDataUpdatedSignal dataUpdated, LogoutSignal logout)
    {
        Subscribe(dataUpdated, () => isSpireDataUpdated = true);
        Subscribe(logout, () => isSpireDataUpdated = false);
    }
}
