namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>
/// Counts down the time of a scout's trip, and finishes the trip when the time is over, whichever screen is open.
/// </summary>
public sealed class ScoutingStateUpdater : SignalSubscriber
{
    private readonly IWorldMapScoutingModelGetters scouting;
    private readonly WorldMapFinishScoutingCommand finishScouting;
    private DelayedCall? scoutingTimer;

    public ScoutingStateUpdater(
        IWorldMapScoutingModelGetters scouting, WorldMapFinishScoutingCommand finishScouting,
        WorldMapCurrentScoutUpdateSignal scoutUpdated, LogoutSignal logout)
    {
        this.scouting = scouting;
        this.finishScouting = finishScouting;
        Subscribe(scoutUpdated, _ => UpdateActiveScouting());
        Subscribe(logout, RemoveTimer);
    }

    /// <summary>Raised every second with the whole seconds that are left.</summary>
    public event Action<int>? OnTimerUpdate;

    private void UpdateActiveScouting()
    {
        if (scouting.IsScouting)
        {
            scoutingTimer ??= GameClock.OneSecondCall(TimerUpdate);
            return;
        }

        if (scoutingTimer is not null)
            Log.Info("[Scouting timer invalid!]");
        RemoveTimer();
    }

    private void TimerUpdate()
    {
        if (scouting.ScoutData is not { } scout)
            return;
        OnTimerUpdate?.Invoke(scout.RemainingTime.GetRemainingWholeSeconds());
        if (!scout.RemainingTime.IsOver())
            return;
        RemoveTimer();
        finishScouting.Execute(scout);
    }

    private void RemoveTimer()
    {
        GameClock.RemoveDelayedCall(scoutingTimer);
        scoutingTimer = null;
    }
}
