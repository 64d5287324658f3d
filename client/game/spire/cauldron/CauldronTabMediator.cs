/*
 * Runs the cauldron's tab as a loop driven by the countdown to the next phase.
 * RequestCauldronDataUpdate blanks the tab and asks for fresh data; the model signal then shows
 * the page and starts the timer; when that ends, the player is told and the loop starts over. A
 * click on a button opens the window, if need be after downloading static data first. The field
 * isWaitingForStaticData links that click to the later download signal.
 */
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Spire.Cauldron;

/// <summary>The cauldron's tab in the academy. It shows the current phase, and a button opens the cauldron's window.</summary>
public sealed class CauldronTabMediator : AbstractContent
{
    /// <summary>
    /// Seconds in a day, 24 * 60 * 60.
    /// </summary>
    private const int DAY = 86_400;

    private static readonly Color LastDay = new(1, 0, 0, 1);

    private readonly CountDownTimer countDownTimer = new();

    /// <summary>
    /// One page per state; a state without an entry shows no page.
    /// </summary>
    [Wired] private readonly Dictionary<CauldronState, Node> statePages = [];
    [Wired] private readonly ButtonComponent openBrewingCauldronWindowButton = null!, openStudyingCauldronWindowButton = null!;
    [Wired] private readonly Image backgroundLeft = null!, backgroundRight = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseDialogCommand closeDialog = null!;
    [Inject] private readonly ICauldronDataProvider cauldron = null!;
    [Inject] private readonly ICauldronIngredientsModelGetter ingredients = null!;
    [Inject] private readonly ICauldronConfigDataProvider config = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;
    [Inject] private readonly GetCauldronDataUpdateCommand getData = null!;
    [Inject] private readonly GetCauldronPotionEffectsCommand getPotionEffects = null!;
    [Inject] private readonly UpdateAllSeasonalEventsCommand updateEvents = null!;
    [Inject] private readonly RedownloadAndApplyStaticDataCommand redownloadStaticData = null!;

    /// <summary>
    /// Set by the callback of openDialog, so that the window can be closed when its phase ends.
    /// </summary>
    private OpenedDialogData? openedCauldronWindow;
    /// <summary>
    /// True only between a click that needed static data and the end of the download.
    /// </summary>
    private bool isWaitingForStaticData;

    private bool IsCauldronWindowAvailable => cauldron.GetCauldronState() is CauldronState.Brewing or CauldronState.Studying;

    protected override void SetupUI()
    {
        RequestCauldronDataUpdate();
        // If the list has not arrived yet, the ingredients signal activates the button later.
        openBrewingCauldronWindowButton.SetButtonActive(ingredients.HasIngredientsAvailable());
        openBrewingCauldronWindowButton.OverwriteOnClickListener(CheckForDataAndOpenCauldronWindow);
        openStudyingCauldronWindowButton.OverwriteOnClickListener(CheckForDataAndOpenCauldronWindow);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Keeps the timer from calling back into a destroyed tab.
        countDownTimer.Stop();
    }

    [Inject]
    private void Initialize(
        CauldronModelUpdatedSignal modelUpdated, CauldronIngredientsUpdatedSignal ingredientsUpdated,
        StaticDataDownloadedSignal staticDataDownloaded)
    {
        Subscribe(modelUpdated, OnCauldronModelUpdated);
        Subscribe(ingredientsUpdated, () => openBrewingCauldronWindowButton.ActivateButton());
        Subscribe(staticDataDownloaded, OnStaticDataDownloaded);
    }

    private void RequestCauldronDataUpdate()
    {
        // Everything of the old phase goes before the requests are sent. The spinner covers the
        // tab until OnCauldronModelUpdated hides it.
        ShowPage(null);
        countDownTimer.Stop();
        ParentMediator?.SetBannerText("");
        ShowBackgrounds(null, null);
        loadingBlocker.ShowImmediate();
        updateEvents.Execute();
        getData.Execute();
        getPotionEffects.Execute();
    }

    private void OnCauldronModelUpdated()
    {
        var remaining = cauldron.GetRemainingTimeUntilNextState();
        // Zero means that nothing is known about the next phase, so there is nothing to count down
        // to.
        if (remaining == 0)
        {
            ErrorTracking.RecordException("NoNextCauldronPhase", "No time until the next cauldron phase was received.");
            return;
        }

        var state = cauldron.GetCauldronState();
        loadingBlocker.Hide();
        ShowPage(state);
        var (left, right) = sprites.GetBackgroundsAccordingToCauldronState(state);
        ShowBackgrounds(left, right);
        // Only reported: the countdown still starts, so the tab refreshes when the unknown phase
        // ends.
        if (state == CauldronState.Unknown)
            ErrorTracking.RecordException(
                "CauldronStateUnknown", "While opening the cauldron tab, the cauldron was in an unknown state.");
        countDownTimer.Start(remaining, OnTimerTick, OnTimerFinished);
    }

    private void ShowPage(CauldronState? state)
    {
        // A null state equals no key, so ShowPage(null) hides each page.
        foreach (var (key, page) in statePages)
            page.SetActive(key == state);
    }

    private void ShowBackgrounds(Sprite? left, Sprite? right)
    {
        (backgroundLeft.Sprite, backgroundRight.Sprite) = (left, right);
        backgroundLeft.Node.SetActive(left is not null);
        backgroundRight.Node.SetActive(left is not null);
    }

    private void OnTimerTick(double remainingSeconds)
    {
        ParentMediator?.SetBannerText(TimeFormatting.GetRunningTimeDisplay(remainingSeconds));
        // At 86,399 seconds the banner turns red, at 86,400 not yet, and only in phases that have
        // a window. The other branch resets the colour, so that red does not linger into a new
        // phase.
        if (remainingSeconds < DAY && IsCauldronWindowAvailable)
            ParentMediator?.SetBannerColor(LastDay);
        else
            ParentMediator?.ResetBannerColor();
    }

    private void OnTimerFinished()
    {
        // The open window shows the phase that has just ended, so it is closed before the popup
        // appears.
        if (openedCauldronWindow is not null)
            closeDialog.Execute(openedCauldronWindow);
        openedCauldronWindow = null;
        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(this._("Cauldron State Change"), this._("The cauldron was updated."))
                .SetShowCancel(false));
        RequestCauldronDataUpdate();
    }

    private void CheckForDataAndOpenCauldronWindow()
    {
        // Without a usable phase a download would be pointless; OpenCauldronWindow is called
        // anyway and reports the wrong state.
        if (!IsCauldronWindowAvailable || config.HasCauldronBasicValues())
        {
            OpenCauldronWindow();
            return;
        }

        // Tells OnStaticDataDownloaded that a click is waiting for this download.
        isWaitingForStaticData = true;
        redownloadStaticData.Execute();
        loadingBlocker.ShowImmediate();
    }

    private void OnStaticDataDownloaded()
    {
        // Static data can also be downloaded for other reasons, and then no window may pop up.
        if (!isWaitingForStaticData)
            return;
        isWaitingForStaticData = false;
        loadingBlocker.Hide();
        // If the values are still missing nothing opens, but the spinner is gone and the player
        // can click again.
        if (config.HasCauldronBasicValues())
            OpenCauldronWindow();
    }

    private void OpenCauldronWindow()
    {
        // Checked here as well, because the phase can change while the download runs.
        if (!IsCauldronWindowAvailable)
        {
            ErrorTracking.RecordException(
                "TryingToOpenCauldronWindowInIncorrectState",
                "There was an attempt to open the Cauldron window while neither of its supported states were active.");
            return;
        }

        // Both phases share one window and differ in its content. After the check above, anything
        // but studying is brewing.
        openDialog.Execute(
            DialogConstants.CauldronWindow,
            cauldron.GetCauldronState() == CauldronState.Studying
                ? DialogConstants.CauldronWindowStudyingContent
                : DialogConstants.CauldronWindowBrewingContent,
            opened => openedCauldronWindow = opened);
    }
}
