/*
 * Draws the points bar and two rows of chests, and decides when the rows change to their bonus
 * look. RefreshUI writes the data: points, chests and participation text. UpdateChestView arranges
 * the rows and must follow it, because RefreshUI replaces the chests that were collapsed. On
 * opening, the arrangement comes at once, after a short delay or, if the bonus dialog is due, when
 * that dialog closes. PlayDelayed sets isTransitionDue and UpdateChestView clears it; in between,
 * overview updates do not arrange the rows.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Shows the fellowship's progress from chest to chest. Bonus chests appear when all normal chests are won.</summary>
public sealed class TournamentRewardProgressMediator : AbstractContent
{
    [Wired] private readonly TournamentRewardProgressView tournamentRewardProgressView = null!;
    [Wired] private readonly TournamentRewardProgressChestsView chestsView = null!, bonusChestsView = null!;
    [Wired] private readonly TournamentRewardProgressChestsContainerView chestsContainerView = null!;
    [Wired] private readonly float playVisualsDelay = 0.5f;

    [Inject] private readonly ITournamentCheckpointsDataProvider checkpointsData = null!;
    [Inject] private readonly ITournamentDataProvider tournament = null!;
    [Inject] private readonly ITournamentProvinceOverviewDataProvider overview = null!;
    [Inject] private readonly IFellowshipProgressionDataProvider progression = null!;
    [Inject] private readonly IRewardAccumulator rewardAccumulator = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly RequestTournamentOverviewCommand requestOverview = null!;
    [Inject] private readonly OpenBonusReachedDialogCommand openBonusReachedDialog = null!;
    [Inject] private readonly SaveChestTransitionAnimationPlayedCommand saveChestTransition = null!;

    // Whether an animation will soon reveal the bonus chests. Until then, updates from the server do not show them.
    private bool isTransitionDue;

    protected override void SetupUI()
    {
        RefreshUI();
        tournamentRewardProgressView.SetupTournamentArchiveButton(OpenTournamentArchivePopup);
        if (tournament.ShouldOpenBonusReachedDialog())
            PlayDelayed(openBonusReachedDialog.Execute);
        else if (tournament.ShouldPlayChestAnimation())
            PlayDelayed(() => UpdateChestView(animated: true));
        else
            UpdateChestView(animated: false);
        // The data already at hand is on screen by now; the answer comes through the overview
        // signal and refreshes it.
        requestOverview.Execute();
    }

    [Inject]
    private void Initialize(TournamentOverviewUpdatedSignal overviewUpdated, DialogCloseAnimationCompleteSignal windowClosed)
    {
        Subscribe(overviewUpdated, () =>
        {
            // Numbers and chests are renewed even while a transition is pending; only the
            // arrangement waits.
            RefreshUI();
            if (!isTransitionDue)
                UpdateChestView(animated: false);
        });
        Subscribe(windowClosed, window =>
        {
            // The second half of the dialog path: the delayed action only opened the dialog, and
            // its closing starts the animation.
            if (window.Dialog == DialogConstants.TournamentBonusReached)
                UpdateChestView(animated: true);
        });
    }

    private void OpenTournamentArchivePopup() => openDialog.Execute(DialogConstants.TournamentArchiveConfirm);

    /// <summary>
    /// The action must lead to UpdateChestView sooner or later, since nothing else clears
    /// isTransitionDue or shows the bonus row again.
    /// </summary>
    private void PlayDelayed(Action action)
    {
        isTransitionDue = true;
        bonusChestsView.Hide();
        StartRoutine(Wait());

        IEnumerator Wait()
        {
            yield return new WaitForSeconds(playVisualsDelay);
            action();
        }
    }

    private void RefreshUI()
    {
        // Once the tournament has ended, its chests are gone, and this window closes too.
        if (!tournament.IsRunning())
            return;
        var total = tournament.GetTournamentPoints();
        SetupChests(total, checkpointsData.GetCheckpoints(), chestsView);
        SetupChests(total, checkpointsData.GetBonusCheckpoints(), bonusChestsView);
        if (total > 0)
        {
            tournamentRewardProgressView.SetTotalPoints(total);
            // Equal values draw a full bar, since no next checkpoint is left to measure against.
            if (tournament.HasCompletedAllCheckpoints() && checkpointsData.GetLastCheckpoint() is { } last)
                tournamentRewardProgressView.SetProgressValues(
                    checkpointsData.GetPointsDelta(last), checkpointsData.GetPointsDelta(last));
            else
                tournamentRewardProgressView.SetProgressValues(
                    tournament.GetCurrentPointsForCheckpoint(), tournament.GetNeededPointsToNextCheckpoint());
        }

        // Without overview data, the player's own points are unknown, so the participation text
        // keeps its state.
        if (!overview.HasOverviewData())
            return;
        var hasPoints = overview.GetOwnTournamentPoints() > 0;
        var canContribute = progression.CanContributeToTournamentProgress;
        tournamentRewardProgressView.SetProgressActive(canContribute && hasPoints);
        tournamentRewardProgressView.SetParticipationInfoText(hasPoints, canContribute);
    }

    private void SetupChests(int total, IReadOnlyList<ITournamentCheckpoint> checkpoints, TournamentRewardProgressChestsView row)
    {
        row.DestroyAllChests();
        foreach (var (index, checkpoint) in checkpoints.Index())
        {
            var delta = checkpointsData.GetPointsDelta(checkpoint);
            // For a checkpoint at 300 points with a delta of 100, a total of 300 gives DONE, 200
            // to 299 gives ACTIVE and 199 gives LOCKED. The first chest of a row is never LOCKED,
            // so the bonus row has an ACTIVE chest even before its own range begins.
            var state = total >= checkpoint.Points ? TournamentChestState.DONE
                : checkpoint.Points - delta <= total || index == 0 ? TournamentChestState.ACTIVE
                : TournamentChestState.LOCKED;
            var (title, points) = TextsOf(state);
            row.AddChest(
                new TournamentCheckPointTooltipParameter(
                    title, points, InfosOf(checkpoint.Rewards), state == TournamentChestState.ACTIVE, delta,
                    tournament.GetCurrentPointsForCheckpoint(), checkpoint.GuildXp),
                state);
        }

        // The tooltip of the collapsed row sums up all its chests. An empty row has no last
        // checkpoint and keeps its earlier parameter.
        if (checkpoints is [.., var last])
            row.SetAccumulatedTooltipParameter(new TournamentCheckPointTooltipParameter(
                this._("FS_TOURN|Completed Chests:"), this._("FS_TOURN|Achieved"),
                InfosOf(rewardAccumulator.AccumulateRewards(checkpoints.SelectMany(each => each.Rewards))), false, last.Points, 0,
                checkpoints.Sum(each => each.GuildXp)));
    }

    private (string Title, string Points) TextsOf(TournamentChestState state) => state switch
    {
        TournamentChestState.DONE => (this._("FS_TOURN|Completed Chest:"), this._("FS_TOURN|Achieved")),
        TournamentChestState.ACTIVE => (this._("FS_TOURN|Progress:"), this._("FS_TOURN|Next Chest")),
        _ => (this._("FS_TOURN|Locked Chest:"), this._("FS_TOURN|Required")),
    };

    /// <summary>
    /// Falls back to black if the settings have no font colours, and OfType drops entries that are
    /// not an IResourceInfo, nulls included.
    /// </summary>
    private List<IResourceInfo> InfosOf(IEnumerable<IReward> rewards) =>
        [.. resourceInfos.CreateResourceInfoFromRewards(rewards, settings.GetFontColors()?.Dark ?? Color.Black)
            .OfType<IResourceInfo>()];

    private void UpdateChestView(bool animated)
    {
        isTransitionDue = false;
        if (tournament.HasCompletedNormalCheckpoints())
        {
            chestsView.Collapse(animated);
            // Snaps the row to its narrow width so that Expand has a distance to animate; Expand
            // also brings back the chests hidden here.
            bonusChestsView.Collapse(animated: false);
            bonusChestsView.Expand(animated);
            tournamentRewardProgressView.ActiveBonusSkin();
            bonusChestsView.Show();
        }
        else
        {
            bonusChestsView.Hide();
        }

        if (tournament.HasCompletedAllCheckpoints())
        {
            chestsContainerView.SetCompleted();
            // Collapsing after the Expand above stops its tween, so a finished bonus row ends
            // narrow.
            bonusChestsView.Collapse(animated: false);
        }

        // Refreshes without animation leave the record alone, so that they do not count as the
        // transition having been played.
        if (animated)
            saveChestTransition.Execute();
    }
}
