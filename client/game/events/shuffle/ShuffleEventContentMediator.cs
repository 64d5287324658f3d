/*
 * Draws the shuffle board and runs its animations. UpdateUI rebuilds the package views from the
 * data provider whenever a signal reports new data. A press on the shuffle button starts an
 * animation, which calls ExecuteShuffleCommand; the packages fly up, the request is sent, and the
 * next UpdateUI lets them fall. A tap on a package selects it and shows its open button until a
 * second tap, a touch elsewhere or a timeout hides it. The selection, its timer and the waiting
 * flag are shared by these steps, so they must change together.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Events.Theater.Progress;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>
/// The window of a shuffle event. The player sees all prizes, shuffles them into closed packages, and then opens some packages.
/// </summary>
public sealed class ShuffleEventContentMediator : ChestCollectingEventMediatorBase
{
    private static readonly AnimatorKey PaybackAnimationDone = "PaybackAnimationDone", DoShuffle = "DoShuffle";

    [Wired] private readonly Template packageTemplate = null!;
    [Wired]
    private readonly Node packageContainer = null!, shuffleButtonBackgroundRewardHider = null!, flyUpTarget = null!,
        flyUpSource = null!;
    [Wired] private readonly ButtonComponent shuffleButton = null!;
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly Animator animator = null!;
    /// <summary>
    /// The defaults split an animation of 1 second into 0.5 seconds up (animationLength *
    /// flyUpBackRelation) and the remaining 0.5 seconds for the way back.
    /// </summary>
    [Wired]
    private readonly float openPackageButtonDisappearTimeout = 2, animationLength = 1, flyUpBackRelation = 0.5f,
        flyBackRandomRelation = 0.5f, flyBounceTimeRelation = 0.9f;
    [Wired] private readonly ShuffleEventToolSectionMediator toolSectionMediator = null!;
    [Wired] private readonly TheatreEventAnimator theatreEventAnimator = null!;

    [Inject] private readonly IShuffleEventDataProvider board = null!;
    [Inject] private readonly ShuffleEventDoShuffleCommand doShuffle = null!;
    [Inject] private readonly GetShuffleEventOverviewCommand getOverview = null!;
    [Inject] private readonly PlayShuffleEventSoundCommand playSound = null!;
    [Inject] private readonly PlayShuffleEventSoundDelayedCommand playSoundLater = null!;
    [Inject] private readonly IInputController input = null!;

    private readonly List<ShuffleEventPackageMediator> packagesMediators = [];
    /// <summary>
    /// The package whose open button is showing, or null. It is cleared through
    /// HideCurrentlyVisiblePackageButton, which also resets the timer.
    /// </summary>
    private ShuffleEventPackageMediator? lastClickedPackage;
    private long packageClickedFrame;
    private float elapsedTime;
    /// <summary>
    /// True from the flight up until the next UpdateUI, which clears it and starts the fall.
    /// Ordinary updates therefore redraw the board without a flight.
    /// </summary>
    private bool waitingForShuffleData;

    /// <summary>Called by the animation that starts when the player taps the shuffle button.</summary>
    [Callable]
    public void ExecuteShuffleCommand()
    {
        var flyUpTime = animationLength * flyUpBackRelation;
        playSound.Execute(ShuffleEventSound.UP_AND_SHUFFLE);
        foreach (var package in packagesMediators)
            package.SendFlying(CalculateTargetPosition(package), flyUpTime, flyBounceTimeRelation);
        waitingForShuffleData = true;
        // The request waits until the packages are up. An earlier answer would start FlyBack,
        // which cuts the flight short.
        StartRoutine(ShuffleAfter(flyUpTime));
        UpdateShuffleButton(canShuffle: false, showText: true);
    }

    protected override void OnWake()
    {
        // Loops over a copy, because destroying a child can change the collection being read.
        // Afterwards the container holds just the views that AdjustPackageViews creates.
        foreach (var child in packageContainer.Children.ToArray())
            child.DestroyNow();
    }

    protected override void SetupUI()
    {
        base.SetupUI();
        if (!CurrencyEvent.IsEventActive())
            return;
        // Does not wait for the answer: UpdateUI below draws the board already held, and
        // ShuffleEventUpdatedSignal draws it again when the new one arrives.
        getOverview.Execute();
        shuffleButton.OverwriteOnClickListener(OnShuffleButtonPressed);
        // SetupUI runs again after the grand prize dialog closes, so old listeners are removed to
        // keep Close from being added twice.
        closeButton.RemoveAllListeners();
        closeButton.Clicked += Close;
        UpdateUI();
    }

    protected override void ChestOpenedAndCollected(ChestConfig? chestConfig, ChestRewardGroup chestGroup)
    {
        Opened = new OpenAndCollectEventRewardDialogParams(chestConfig, chestGroup);
        toolSectionMediator.ShouldWaitForGrandPrize = IsGrandPrizeUnlocked();
        OpenRewardScreens();
    }

    protected override void OnChestRewardScreenClosed()
    {
        base.OnChestRewardScreenClosed();
        animator.SetTrigger(PaybackAnimationDone);
        UpdateGrandPrizeProgress();
    }

    protected override void OnUpdate()
    {
        // The timer stands still while a package is being opened, so the selection is not dropped
        // before the answer arrives.
        if (lastClickedPackage is null || board.GetIsPackageBeingOpened())
            return;
        elapsedTime += Time.Delta;
        // The frame check keeps the tap that selected the package from also counting as a touch
        // elsewhere, which would hide the button at once.
        var isTouchedAway = input.TouchCount > 0 && input.GetTouch(0).IsOver && Time.Frame > packageClickedFrame;
        if (isTouchedAway || elapsedTime >= openPackageButtonDisappearTimeout)
            HideCurrentlyVisiblePackageButton();
    }

    [Inject]
    private void Listen(
        ShuffleEventUpdatedSignal updated, EventEpisodeEndedSignal episodeEnded, EpisodicRewardsUpdatedSignal rewardsUpdated,
        TheaterEventGrandPrizeRewardDialogClosedSignal grandPrizeClosed)
    {
        Subscribe(updated, UpdateUI);
        Subscribe(episodeEnded, Close);
        Subscribe(grandPrizeClosed, () =>
        {
            playSound.Execute(ShuffleEventSound.HOUSE_WHOOSH);
            playSoundLater.Execute(ShuffleEventSound.HOUSE_BUILD, 0.5f);
            SetupUI();
        });
        Subscribe(rewardsUpdated, UpdateUI);
    }

    private IEnumerator ShuffleAfter(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        doShuffle.Execute();
    }

    /// <summary>
    /// The order matters. The number of views is adjusted first, because Zip would skip packages
    /// without a view. SetData then resets each view, and the fall comes last because it moves the
    /// hidden sprite that SetData has just switched on.
    /// </summary>
    private void UpdateUI()
    {
        UpdateShuffleButton(board.CanShuffle, showText: true);
        AdjustPackageViews(board.ShuffleEventPackages.Count);
        foreach (var (view, package) in packagesMediators.Zip(board.ShuffleEventPackages))
        {
            view.SetData(package, board.OpenPackageCosts);
            // Must follow SetData, which sets the mark and the frame from the package's own
            // modifiers. Collected packages are left out because the bonus can no longer apply to
            // them.
            if (board.IsDoubleRewardActive && package.State != ShuffleEventPackageState.COLLECTED)
                view.SetDoubleRewardActive();
        }

        KeepSelection();
        FlyBackIfNecessary();
    }

    // Shows the "Open" button of the selected package again, because `SetData` has hidden the buttons of all packages.
    private void KeepSelection()
    {
        if (lastClickedPackage is null || board.GetIsPackageBeingOpened())
            return;
        // The update may have collected the selected package, and then the selection is dropped
        // instead.
        if (lastClickedPackage.IsClosed)
            lastClickedPackage.ShowOpenPackageButton();
        else
            HideCurrentlyVisiblePackageButton();
    }

    private void FlyBackIfNecessary()
    {
        if (!waitingForShuffleData)
            return;
        waitingForShuffleData = false;
        // With the default values the sound starts after 1 * (1 - 0.5) * 0.5 = 0.25 seconds.
        playSoundLater.Execute(
            ShuffleEventSound.PACKAGES_DOWN, animationLength * (1 - flyUpBackRelation) * flyBackRandomRelation);
        foreach (var package in packagesMediators)
        {
            package.FlyBack(
                flyUpTarget.WorldRect.Center.Y, animationLength * (1 - flyUpBackRelation), flyBackRandomRelation,
                flyBounceTimeRelation);
        }
    }

    private void AdjustPackageViews(int count)
    {
        // Which views are removed does not matter, because UpdateUI matches the rest to packages
        // by position and fills them again. A selected view is deselected first, so that
        // lastClickedPackage never points to a view destroyed here.
        while (packagesMediators.Count > count)
        {
            if (packagesMediators[0] == lastClickedPackage)
                HideCurrentlyVisiblePackageButton();
            packagesMediators[0].Node.DestroyNow();
            packagesMediators.RemoveAt(0);
        }

        while (packagesMediators.Count < count)
        {
            var view = Container.Instantiate<ShuffleEventPackageMediator>(packageTemplate, packageContainer);
            // The variable is declared inside the loop, so each callback keeps its own view.
            view.SetPackageTouchCallback(() => OnPackageClicked(view));
            packagesMediators.Add(view);
        }
    }

    private void UpdateShuffleButton(bool canShuffle, bool showText)
    {
        shuffleButton.SetButtonActive(canShuffle);
        // With showText true, a button that cannot shuffle disappears once the board's costs are
        // known. With showText false it stays visible but inactive, as it does right after a press
        // while the animation plays. Before the first board arrives, the costs are null and it is
        // shown too.
        var isShown = canShuffle || !showText || board.OpenPackageCosts is null;
        shuffleButton.Node.SetActive(isShown);
        shuffleButtonBackgroundRewardHider.SetActive(isShown);
    }

    /// <summary>
    /// Sends nothing itself: the animation started here calls ExecuteShuffleCommand later. The
    /// button is made inactive at once, so that a second press cannot start another shuffle
    /// meanwhile.
    /// </summary>
    private void OnShuffleButtonPressed()
    {
        playSound.Execute(ShuffleEventSound.HAMMER_SWING);
        playSoundLater.Execute(ShuffleEventSound.BUTTON_HIT, 0.08f);
        animator.SetTrigger(DoShuffle);
        UpdateShuffleButton(canShuffle: false, showText: false);
    }

    private void OnPackageClicked(ShuffleEventPackageMediator view)
    {
        // Read before the hiding call, which sets lastClickedPackage to null. A second tap on the
        // same package thus only closes its button.
        var wasSelected = view == lastClickedPackage;
        HideCurrentlyVisiblePackageButton();
        if (wasSelected)
            return;
        lastClickedPackage = view;
        packageClickedFrame = Time.Frame;
        view.ShowOpenPackageButton();
    }

    private void HideCurrentlyVisiblePackageButton()
    {
        lastClickedPackage?.HideOpenPackageButton();
        lastClickedPackage = null;
        elapsedTime = 0;
    }

    // Returns the way that the package flies, not a position. The package flies away from `flyUpSource`.
    private Vector2 CalculateTargetPosition(ShuffleEventPackageMediator view)
    {
        var position = view.Node.WorldRect.Center;
        var random = Stage.Get<RandomSource>();
        var way = position - flyUpSource.WorldRect.Center;
        // Normalizing a vector of length zero would give NaN, so a package at the source's center
        // gets no direction and moves only by the random part.
        var direction = way.Length() <= 1e-5 ? Vector2.Zero : Vector2.Normalize(way);
        // The length is the distance from the package to flyUpTarget. With the source at (0, 0),
        // the package at (30, 40) and the target at (30, 140), the direction is (0.6, 0.8), the
        // distance 100 and the result (60, 80). The random part then shifts each axis slightly; a
        // value of 0.75 adds 0.5.
        return direction * Vector2.Distance(position, flyUpTarget.WorldRect.Center)
            + new Vector2(random.Value(), random.Value()) * 2 - Vector2.One;
    }

    private void UpdateGrandPrizeProgress()
    {
        var progress = ProgressMediator.GetCurrentProgress();
        // Compares the new progress with what the bar still shows, so it must be read before
        // AnimateProgress moves the bar. From 4 to 6 the gain is 2 and plays BRICKS_2; 3 or more
        // plays BRICKS_3, a drop plays BRICKS_WIN, and no change is silent.
        var gain = progress - ProgressMediator.ProgressBar.Progress;
        if (gain != 0)
        {
            playSound.Execute(gain switch
            {
                < 0 => ShuffleEventSound.BRICKS_WIN,
                1 => ShuffleEventSound.BRICKS_1,
                2 => ShuffleEventSound.BRICKS_2,
                _ => ShuffleEventSound.BRICKS_3,
            });
        }

        // The last callback returns the hider to the state of the shuffle button, which restores
        // the rule of UpdateShuffleButton that both are shown or hidden together.
        theatreEventAnimator.AnimateProgress(
            progress, null, () => shuffleButtonBackgroundRewardHider.SetActive(true),
            () => shuffleButtonBackgroundRewardHider.SetActive(shuffleButton.Node.ActiveSelf));
    }
}
