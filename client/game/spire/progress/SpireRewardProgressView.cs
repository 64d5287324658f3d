/*
 * Displays what the reward progress mediator has worked out: the countdown, the closed message,
 * the progress bar and a hint about taking part. It makes no requests and builds on the timer and
 * text nodes of its base class.
 */
using Tessary.Client.Game.Fellowships.Perks;

namespace Tessary.Client.Game.Spire.Progress;

public sealed class SpireRewardProgressView : RewardProgressView
{
    [Wired] private readonly Node progressBarContainer = null!, participationInfoWarningIcon = null!, closedInfo = null!;

    public void StartTimer(RemainingTime remainingTime)
    {
        // This runs again with each server update, so the earlier countdown is stopped before a
        // new one starts.
        StopTimer();
        BannerContainer.SetActive(true);
        CountDownTimer.Start(remainingTime.GetRemainingWholeSeconds(), TimerTick, FinishedCallback);
    }

    public void HideTimer() => BannerContainer.SetActive(false);

    /// <summary>Says that the spire is closed, or hides that message.</summary>
    public void SetClosed(bool isClosed) => closedInfo.SetActive(isClosed);

    public void SetProgressbarActive(bool isActive) => progressBarContainer.SetActive(isActive);

    /// <summary>Explains what the player must do to get rewards, or says that all rewards are unlocked.</summary>
    public void SetParticipationInfo(bool allRewardsUnlocked, SpirePlayerProgressState state)
    {
        // With the mediator's values, this is the exact opposite of the progress bar's condition,
        // so either the hint or the bar is visible.
        ParticipationInfoNode.SetActive(allRewardsUnlocked || state != SpirePlayerProgressState.ContributedAtLeastFiveOrbs);
        participationInfoWarningIcon.SetActive(!allRewardsUnlocked);
        // The last text is meant for players with no orbs; it is also set for five or more, but
        // the node is hidden then.
        ParticipationInfoText.Text = this._(
            allRewardsUnlocked ? "FS_SPIRE|All rewards have been unlocked!"
            : state == SpirePlayerProgressState.ContributedAtLeastOneOrb
                ? "FS_SPIRE|Collect at least 5 Spirit Essence to unlock the first reward."
            : "FS_SPIRE|Collect at least one Spirit Essence to participate");
    }
}
