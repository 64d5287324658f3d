/*
 * Picks the first tutorial step whose conditions hold, shows the overlay and runs the step until
 * the player taps. Steps only report that their conditions changed; OnLateUpdate then looks for a
 * step to run. Opening or closing a dialog hides or restores the overlay without ending the
 * current step. A tap fades the overlay out, finishes the step and looks for the next one.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Events.Tutorial;

/// <summary>Shows hints over an event's window, one at a time. Each hint is shown only once per event theme.</summary>
public sealed class EventTutorial : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly EventTutorialStep[] tutorialSteps = [];
    [Wired] private readonly Button tutorialOverlay = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float fadeOutAnimationTime = 0.5f;

    [Inject] private readonly IDialogModelDataProvider dialogs = null!;

    private EventTutorialStep? currentStep;
    private bool isFading, haveConditionsChanged;

    /// <summary>
    /// True while another dialog is in front of the window that contains this tutorial. Outside a
    /// window it is false, so hints are never held back.
    /// </summary>
    private bool IsCovered =>
        Node.GetInParents<AbstractWindowMediator>() is { } window && dialogs.CurrentOpenedDialog != window.DialogData;

    protected override void OnWake()
    {
        SetTutorialVisible(false);
        tutorialOverlay.RemoveAllListeners();
        tutorialOverlay.Clicked += OnTutorialOverlayTapped;
        foreach (var step in tutorialSteps)
            step.TriggerUpdated = () => haveConditionsChanged = true;
    }

    // Waits for the end of the frame, because an answer of the server may change several conditions one after the other.
    protected override void OnLateUpdate()
    {
        if (!haveConditionsChanged)
            return;
        // Cleared before the steps run, so a change that a step reports while executing is handled
        // in the next frame.
        haveConditionsChanged = false;
        TryExecuteSteps();
    }

    private void SetTutorialVisible(bool visible)
    {
        tutorialOverlay.Node.SetActive(visible);
        canvasGroup.Alpha = visible ? 1 : 0;
        canvasGroup.Interactable = visible;
        canvasGroup.BlocksRaycasts = visible;
    }

    private void TryExecuteSteps()
    {
        // The order of the array is the priority. A running step blocks the others, even while it
        // is covered.
        if (currentStep is not null || IsCovered || tutorialSteps.FirstOrDefault(step => step.CanExecute()) is not { } next)
            return;
        SetTutorialVisible(true);
        currentStep = next;
        next.Execute();
    }

    [Inject]
    private void Listen(DialogOpenedSignal opened, DialogClosedSignal closed)
    {
        Subscribe(opened, _ => UpdateVisibility());
        Subscribe(closed, _ => UpdateVisibility());
    }

    private void UpdateVisibility()
    {
        // Setting the visibility now would disturb the running fade. The end of the fade looks for
        // the next step itself.
        if (isFading)
            return;
        SetTutorialVisible(currentStep is not null && !IsCovered);
        TryExecuteSteps();
    }

    private void OnTutorialOverlayTapped()
    {
        // A second tap during the fade would otherwise finish the step twice.
        if (isFading)
            return;
        isFading = true;
        canvasGroup.TweenAlpha(0, fadeOutAnimationTime).OnComplete(() =>
        {
            isFading = false;
            SetTutorialVisible(false);
            currentStep?.Finish();
            // Must be null before TryExecuteSteps, which starts nothing while a step is current.
            currentStep = null;
            TryExecuteSteps();
        });
    }
}
