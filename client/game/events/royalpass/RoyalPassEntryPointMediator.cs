/*
 * Keeps a small royal pass panel in step with the event and opens the overview dialog on a click.
 * `UpdateUI` runs at the start and again on each seasonal update. It hides the panel if data is
 * missing, and otherwise sets the button states, celebrates a newly reached prize and passes the
 * index on to `UpdateRewardProgress`, which fills the bar and both rewards. Two fields carry state
 * between updates: `isOver` stops further updates once the currency event has finished, and
 * `shownPrize` remembers the last index.
 */
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Shows the next royal prize and the next grand prize. A click opens a list of prizes.</summary>
public sealed class RoyalPassEntryPointMediator : SceneObjectWithSignalSubscriber
{
    private const float TWEEN_DURATION = 1, CelebrationSeconds = 1.5f;

    [Wired] private readonly Button entryButton = null!;
    [Wired] private readonly Node claimableButton = null!, unclaimableButton = null!;
    [Wired] private readonly TextTooltip royalPrizeLockTooltip = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly AmountBenefitRewardContainer grandPrizeReward = null!, royalPrizeReward = null!;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IRoyalPassDataProvider royalPass = null!;
    [Inject] private readonly IRoyalPassConfigDataProvider configs = null!;
    [Inject] private readonly IAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly TrackWindowOpenCommand trackWindowOpen = null!;
    [Inject] private readonly PlayRewardSoundCommand playRewardSound = null!;

    private Tween? progress;
    private bool isOver;
    /// <summary>
    /// The index from the last update, or null before the first one. It lets `UpdateUI` tell a
    /// prize reached while the panel is on display from one that was reached before.
    /// </summary>
    private int? shownPrize;

    protected override void OnStart()
    {
        royalPrizeLockTooltip.SetParam(this._("ROYAL_PASS|Purchase the Royal Prize Pass to unlock this reward!"));
        entryButton.Clicked += OnEntryButtonPressed;
        UpdateUI();
    }

    [Inject]
    private void Listen(SeasonalEventsUpdatedSignal updated, SeasonalEventFinishedSignal finished)
    {
        Subscribe(updated, UpdateUI);
        // The signal also comes for other seasonal events, hence the check. With `|=` the flag
        // stays true once set, even if a different event finishes afterwards.
        Subscribe(finished, seasonalEvent => isOver |= currencyEvent.IsCurrencyEvent(seasonalEvent));
    }

    private void UpdateUI()
    {
        // After the end the panel keeps its last look. Without this return, an update that no
        // longer has royal pass data would hide it.
        if (isOver)
            return;
        if (!royalPass.IsRoyalPassActive() || currencyEvent.GetRoyalPassProgressProperty() is not { } property)
        {
            // Missing data is reported only while the event is active, because then it is
            // unexpected. The panel is hidden in either case.
            if (currencyEvent.IsEventActive())
            {
                ErrorTracking.RecordException(
                    "RoyalPassWindowOpenWithoutData", "Royal pass is not active. Either feature flag or data is missing");
            }

            Node.SetActive(false);
            return;
        }

        // A royal prize counts only if the player owns the pass, while a grand prize counts
        // without it.
        var isClaimable = property.IsGrandPrizeClaimable || (property.IsRoyalPrizeClaimable && property.HasRoyalPass);
        claimableButton.SetActive(isClaimable);
        unclaimableButton.SetActive(!isClaimable);
        royalPrizeLockTooltip.Node.SetActive(!property.HasRoyalPass);
        // A comparison with null is false, so the first update never celebrates. If that update
        // stores 3 and a later one brings 4 with a claimable prize, the celebration plays once.
        // Further updates with 4 stay quiet.
        if (isClaimable && property.NextReachableRewardIndex > shownPrize)
            CelebratePrize();
        // Stored even when nothing was celebrated, and only after the comparison above, which
        // needs the old value.
        shownPrize = property.NextReachableRewardIndex;
        UpdateRewardProgress(property.NextReachableRewardIndex);
    }

    private void CelebratePrize()
    {
        playRewardSound.Execute();
        claimableButton.PunchScale(new Vector2(0.3f), CelebrationSeconds, vibrato: 4);
        grandPrizeReward.Node.PunchScale(new Vector2(0.4f), CelebrationSeconds, vibrato: 4);
    }

    private void UpdateRewardProgress(int index)
    {
        // Without a step there is no range for the bar, so the error is reported and the bar and
        // both rewards keep what they showed before.
        if (configs.GetGrandPrizeStep(index) is not { } next)
        {
            ErrorTracking.RecordException(
                "GrandPrizeStepNotFound", $"tried to get grand prize step at index '{index}' but got null");
            return;
        }

        progressBar.MaxValue = next.PaybackDeltaToPrevious;
        // An update can arrive while the bar is still moving. The old tween is stopped first, or
        // two tweens would set the same value at once.
        progress?.Kill();
        progress = progressBar.TweenValue(royalPass.GetCurrentGrandPrizeProgress(next), TWEEN_DURATION);
        Show(grandPrizeReward, next.Reward);
        // The royal prize is optional here: if the index has none, its view is left as it was.
        if (configs.GetRoyalPrizeStep(index) is { } royal)
            Show(royalPrizeReward, royal.Reward);
    }

    private void Show(AmountBenefitRewardContainer view, IReward reward) =>
        view.Setup(reward, rewardInfos.ConvertToRewardInfoOrGift(reward), Color.White);

    private void OnEntryButtonPressed()
    {
        trackWindowOpen.Execute("royal_pass");
        openDialog.Execute(DialogConstants.RoyalPassOverview);
    }
}
