/*
 * Requests the spire rounds when the window opens, blocks it with a spinner, and fills it when the
 * update signal arrives. If a round is running, Show rebuilds the crystals and sets the timer,
 * hint and progress bar; otherwise the window says that the spire is closed. Each further signal
 * repeats this with the new data.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Spire.Rounds;

namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Shows which crystals were reached since the spire last opened. Always requests new data from the server.</summary>
public sealed class SpireRewardProgressMediator : AbstractContent
{
    [Wired] private readonly SpireRewardProgressView progressView = null!;
    [Wired] private readonly SpireRewardProgressCrystalsView crystalsView = null!;
    [Wired] private readonly BlockingSpinner blockingSpinner = null!;

    [Inject] private readonly ISpireCrystalModelDataProvider crystals = null!;
    [Inject] private readonly ISeasonalEventsModelDataProvider events = null!;
    [Inject] private readonly ISpireRoundsDataProvider rounds = null!;
    [Inject] private readonly GetSpireRoundsOverviewCommand getRounds = null!;

    protected override void SetupUI()
    {
        // While a spire event is still new, the window closes at once and requests nothing.
        if (events.GetSeasonalEventByTypeAndStates(SeasonalEventType.SPIRE, [SeasonalEventState.NEW]) is not null)
        {
            Close();
            return;
        }

        blockingSpinner.ShowImmediate();
        getRounds.Execute();
    }

    [Inject]
    private void Initialize(SpireRoundsUpdatedSignal roundsUpdated) => Subscribe(roundsUpdated, () =>
    {
        blockingSpinner.Hide();
        // Null either when no spire event is active or when there is no running round for its
        // subtype; both count as closed.
        var running = events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE) is { SubType: var subtype }
            ? rounds.GetRunningSpireRound(subtype) : null;
        progressView.SetClosed(running is null);
        if (running is not null)
            Show(running);
        else
            progressView.HideTimer();
    });

    private void Show(RunningSpireRound round)
    {
        var orbs = round.Orbs;
        // Mind the order: the point comes first here and in GetPlayerProgressState, but the level
        // comes first in GetCrystalState.
        var (point, level) = round.LastCompletedPointId;
        var hasAll = rounds.IsSpireRoundFinished(orbs);
        var participation = rounds.GetPlayerProgressState(point, level);
        progressView.StartTimer(round.RemainingTime);
        // Show can run several times while the window is open, and without this the crystals would
        // pile up.
        crystalsView.DestroyAllCrystals();
        ISpireCrystalConfig? next = null;
        foreach (var crystal in crystals.GetOrderedCrystals())
        {
            var state = rounds.GetCrystalState(crystal, level, point, orbs);
            crystalsView.AddCrystal(crystal, state);
            // Keeps the first locked crystal: if the third and fourth are locked, the third stays
            // next.
            if (state == SpireCrystalState.Locked)
                next ??= crystal;
        }

        progressView.SetParticipationInfo(hasAll, participation);
        progressView.SetProgressActive(participation != SpirePlayerProgressState.ContributedNone);
        progressView.SetProgressbarActive(participation == SpirePlayerProgressState.ContributedAtLeastFiveOrbs && !hasAll);
        // With no locked crystal left there is no target, so the bar's values are not touched.
        if (next is not null)
            progressView.SetProgressValues(orbs, next.OrbsNeeded);
    }
}
