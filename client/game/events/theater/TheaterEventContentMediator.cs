/*
 * Drives the animator of the theater event window. Opening a chest stores the parameters for the
 * reward dialog, sets two animator flags and fires a trigger; after that, signals from the
 * progress bar and the reward dialogs fire the triggers that move the animator on. Closing a grand
 * prize also sets up the UI again, and the end of the episode closes the window.
 */
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The window of a theater event. Its animator decides what is shown when.</summary>
public sealed class TheaterEventContentMediator : ChestCollectingEventMediatorBase
{
    private static readonly AnimatorKey GrandPrizeUnlocked = "IsGrandPrizeUnlocked", PrizeInChest = "IsPrizeInChest",
        ChestOpened = "ChestOpened",
        GrandPrizeScreenClosed = "GrandPrizeScreenClosed", ProgressBarFinished = "ProgressBarFinished",
        RewardScreenClosed = "RewardScreenClosed", SkipAnimation = "SkipAnimation";

    [Wired] private readonly Animator theaterAnimationController = null!;
    [Wired] private readonly Node? eventWindowPrompt;
    [Wired] private readonly Text? eventWindowPromptText;

    protected override void SetupUI()
    {
        base.SetupUI();
        UpdateWindowPrompt();
    }

    protected override void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup)
    {
        Opened = new OpenAndCollectEventRewardDialogParams(chestConfig, chestGroup);
        // The flags are set before the trigger, so that the transition it starts sees the new
        // values. This one is also true for a prize that the player has won but the progress bar
        // has not shown yet; PrizeInChest leaves that case out.
        theaterAnimationController.SetBool(GrandPrizeUnlocked, IsGrandPrizeUnlocked() || ProgressMediator.HasUnshownGrandPrize);
        theaterAnimationController.SetBool(PrizeInChest, IsGrandPrizeUnlocked());
        theaterAnimationController.SetTrigger(ChestOpened);
        UpdateWindowPrompt();
    }

    protected override void OnSkipAnimation()
    {
        Fire(SkipAnimation);
        base.OnSkipAnimation();
    }

    [Inject]
    private void Listen(
        CurrencyEventProgressBarAnimationFinishedSignal barFinished, TheaterEventGrandPrizeRewardDialogClosedSignal prizeClosed,
        TheaterEventChestRewardsDialogClosedSignal rewardsClosed, EventEpisodeEndedSignal episodeEnded)
    {
        Subscribe(barFinished, () => Fire(ProgressBarFinished));
        Subscribe(prizeClosed, () =>
        {
            theaterAnimationController.SetTrigger(GrandPrizeScreenClosed);
            SetupUI();
        });
        Subscribe(rewardsClosed, () => theaterAnimationController.SetTrigger(RewardScreenClosed));
        Subscribe(episodeEnded, Close);
    }

    private void Fire(AnimatorKey trigger)
    {
        theaterAnimationController.ResetTrigger(trigger);
        theaterAnimationController.SetTrigger(trigger);
    }

    private void UpdateWindowPrompt()
    {
        if (eventWindowPrompt is null || eventWindowPromptText is null)
            return;
        // A total of 0 means that the player has not earned anything in the event yet, so the
        // prompt disappears with the first point.
        var isNew = CurrencyEvent.GetTotalAccumulatedPaybackCurrency() == 0;
        eventWindowPrompt.SetActive(isNew);
        if (isNew)
            eventWindowPromptText.Text = CurrencyEvent.GetActiveEventConfig()?.EventWindowPromptInfo ?? "";
    }
}
