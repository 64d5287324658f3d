/*
 * Runs the window of a chest event and decides the order of its reward screens. A subclass handles
 * the signal for an opened chest, stores the result in Opened and calls OpenRewardScreens. If the
 * chest has its own rewards, their screen opens first and a grand prize waits until the signal for
 * the closed screen arrives. Two flags carry this state between the calls. The window closes
 * itself when the event finishes, or if the event is not active during setup.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Exclusives;
using Tessary.Client.Game.Events.Journeys;
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>The window of an event in which the player opens chests to win grand prizes.</summary>
public abstract class ChestCollectingEventMediatorBase : AbstractContent
{
    [Wired] private readonly Button helpButton = null!;
    [Wired] private readonly BaseSkipAnimationButtonMediator? optionalSkipButtonMediator;
    [Wired] private readonly DailyExclusiveMediator dailyExclusiveMediator = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ICurrencyEventAssetProvider assets = null!;
    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrizes = null!;
    [Inject] private readonly FinishedEventAnimationSignal.Trigger finishedAnimation = null!;
    [Inject] private readonly StartedEventAnimationSignal.Trigger startedAnimation = null!;
    [Inject] private readonly IQuorStandaloneInputModule input = null!;

    /// <summary>
    /// The first flag means that a grand prize is waiting for the chest's reward screen to close.
    /// The second is true while no such screen is in the way. OpenRewardScreens resets both for
    /// each chest.
    /// </summary>
    private bool shouldOpenGrandPrizeAfterRewardScreen, chestRewardScreenHasBeenClosed;

    [Wired]
    protected AbstractEventProgressMediator ProgressMediator { get; private set; } = null!;

    [field: Inject]
    protected ICurrencyEventDataProvider CurrencyEvent { get; private set; } = null!;

    /// <summary>The chest that the player opened last, and its rewards.</summary>
    protected OpenAndCollectEventRewardDialogParams? Opened { get; set; }

    public override void SetupWithParent(int tabIndex, AbstractWindowMediator parent)
    {
        base.SetupWithParent(tabIndex, parent);
        // Holds for as long as the window exists. OnDestroy turns multitouch on again, so an
        // override there must call the base method.
        input.IsMultitouchEnabled = false;
    }

    [Callable]
    public virtual void OpenChestRewardScreen()
    {
        // The event may end while a chest is being opened.
        if (Opened is null || !CurrencyEvent.IsEventActive())
            return;
        // Has to be set before OpenGrandPrizeRewardScreen is called, which reads it to decide
        // whether the prize must wait.
        chestRewardScreenHasBeenClosed = false;
        var mapping = assets.GetEventAssetMapping();
        if (mapping.TheaterEventRewardScreen is { } screen)
        {
            openDialog.Execute(screen, Opened, mapping.TheaterEventRewardScreenContent);
            return;
        }

        ErrorTracking.RecordException(
            "NoTheaterEventRewardScreenSetInCurrencyEventMapping",
            "No currency event mapping or no theater reward screen set in the mapping. Please double check your currencyEventMapping");
    }

    /// <summary>Shows the won grand prize. If the chest's own rewards are still visible, waits until they are closed.</summary>
    [Callable]
    public void OpenGrandPrizeRewardScreen()
    {
        // Acts as a switch over two calls. With the chest screen open, the first call gives true
        // and returns, and the call after closing gives false and goes on. If no chest screen was
        // opened, the second flag is already true, so the very first call gives false and shows
        // the prize at once.
        shouldOpenGrandPrizeAfterRewardScreen = !shouldOpenGrandPrizeAfterRewardScreen && !chestRewardScreenHasBeenClosed;
        // The pattern fails on a null Opened and on an empty list, so nothing opens then. Of
        // several prizes, the first is shown.
        if (shouldOpenGrandPrizeAfterRewardScreen || Opened?.ChestRewardGroup.GrandPrizeRewards is not [var prize, ..])
            return;
        openDialog.Execute(
            DialogConstants.TheaterCurrencyEventRewardGrandPrize,
            new OpenCurrencyEventGrandPrizeRewardParam(prize, grandPrizes.GetCollectedGrandPrizeCount()),
            DialogConstants.TheaterCurrencyEventRewardGrandPrizeContent);
    }

    /// <summary>Shows the rewards of the last opened chest, and then the grand prize if the player has won one.</summary>
    protected void OpenRewardScreens()
    {
        shouldOpenGrandPrizeAfterRewardScreen = false;
        // Starts as closed, because a chest without rewards of its own opens no screen.
        // OpenChestRewardScreen sets it back to false when it does go ahead.
        chestRewardScreenHasBeenClosed = true;
        if (Opened?.ChestRewardGroup.OpenedChestRewards.Count > 0)
            OpenChestRewardScreen();
        if (IsGrandPrizeUnlocked())
            OpenGrandPrizeRewardScreen();
    }

    /// <summary>
    /// With no opened chest the count is null, and comparing null with 0 gives false.
    /// </summary>
    protected bool IsGrandPrizeUnlocked() => Opened?.ChestRewardGroup.GrandPrizeRewards.Count > 0;

    protected override void SetupUI()
    {
        if (!CurrencyEvent.IsEventActive())
        {
            Close();
            return;
        }

        dailyExclusiveMediator.SetupDailyExclusive();
        // Needed because skipping an animation runs SetupUI again. Without it, a click after one
        // skip would call the help handler twice.
        helpButton.RemoveAllListeners();
        helpButton.Clicked += OnHelpButtonPressed;
        optionalSkipButtonMediator?.Setup();
        finishedAnimation.Fire();
        ProgressMediator.SetupProgress();
    }

    /// <summary>
    /// Skipping repeats the whole setup, which signals that the animation has finished and sets up
    /// the progress anew.
    /// </summary>
    protected virtual void OnSkipAnimation() => SetupUI();

    protected abstract void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup);

    /// <summary>
    /// An override must call this base method, otherwise a waiting grand prize would not be opened.
    /// The started signal fired here is answered by the finished signal once the progress bar's
    /// animation ends.
    /// </summary>
    protected virtual void OnChestRewardScreenClosed()
    {
        startedAnimation.Fire();
        chestRewardScreenHasBeenClosed = true;
        if (shouldOpenGrandPrizeAfterRewardScreen)
            OpenGrandPrizeRewardScreen();
    }

    protected override void OnDestroy()
    {
        // The field is null until injection, so an object destroyed before that has nothing to
        // restore.
        if (input is not null)
            input.IsMultitouchEnabled = true;
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        ChestOpenedAndCollectedSignal opened, TheaterEventChestRewardsDialogClosedSignal rewardsClosed,
        CurrencyEventFinishedSignal finished, SkipEventAnimationSignal skipped,
        CurrencyEventProgressBarAnimationFinishedSignal barFinished)
    {
        Subscribe(opened, ChestOpenedAndCollected);
        Subscribe(rewardsClosed, OnChestRewardScreenClosed);
        Subscribe(finished, Close);
        Subscribe(skipped, OnSkipAnimation);
        Subscribe(barFinished, finishedAnimation.Fire);
    }

    private void OnHelpButtonPressed()
    {
        var mapping = assets.GetEventAssetMapping();
        // Help opens only if the mapping has both the screen and its data key. Otherwise the click
        // does nothing.
        if (mapping is { EventHelp: { } help, HelpScreenDataType: { } key })
            openDialog.Execute(help, key);
    }
}
