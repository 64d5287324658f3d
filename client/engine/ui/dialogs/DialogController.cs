using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>
/// Opens and closes windows. When the last open window closes, the next one from the queue opens, unless the queue is held.
/// </summary>
public sealed class DialogController(
    IDialogModelDataProvider model, IDialogModelSetters setters, IDialogQueueModel queue, IDialogSystemDataProvider view,
    CloseButtonPressedOnCurrentDialogSignal.Trigger closeButtonPressed) : QuorController
{
    private readonly HashSet<object> queueHolders = [];
    private bool closingAll, inTransition, holdsQueueBack;

    public void OpenWithCallback(DialogData request, Action<OpenedDialogData>? callback)
    {
        var window = Open(request);
        callback?.Invoke(window);
    }

    public void OpenQueued(DialogData? request)
    {
        ErrorTracking.Log(request is null ? "Queueing Dialog - DialogData is null" : $"Queueing Dialog {request.Description}");
        if (request is null)
            return;
        queue.Enqueue(request);
        if (queue.CurrentOpenDialog is null)
            OpenNextQueueDialog();
    }

    /// <summary>
    /// Closes a window. If the window's <see cref="DialogOpenedSignal"/> has not reached all subscribers yet, the window closes
    /// in the next frame.
    /// </summary>
    public void Close(OpenedDialogData? window)
    {
        if (window is { DialogOpenedTriggerFired: true })
            CloseImmediately(window);
        else if (window is not null)
            After(null, () => CloseImmediately(window));
    }

    public void CloseDialogType(DialogBase dialog) =>
        model.GetOpenDialogs().FindAll(window => window.Dialog == dialog).ForEach(Close);

    public void CloseDialogGroup(DialogCloseGroup group) =>
        model.GetOpenDialogs().FindAll(window => window.CloseGroup == group).ForEach(Close);

    public void CloseCurrent(bool shouldAnimate) => Close(model.CurrentOpenedDialog, shouldAnimate);

    /// <summary>
    /// Closes all open windows. The next window from the queue opens one frame later, unless the game is changing to another
    /// screen.
    /// </summary>
    public void CloseAll(bool shouldAnimate)
    {
        var windows = model.GetOpenDialogs();
        if (windows.Count == 0 || closingAll)
            return;
        closingAll = holdsQueueBack = true;
        foreach (var window in Enumerable.Reverse(windows))
            Close(window, shouldAnimate);
        closingAll = false;
        After(null, () =>
        {
            holdsQueueBack = false;
            if (!model.HasOpenDialogs && (inTransition || !OpenNextQueueDialog()))
                queue.ClearCurrentOpenDialog();
        });
    }

    public void TriggerCloseButtonOnCurrentDialog()
    {
        if (model.CurrentOpenedDialog is { FinishedAnimating: true } window
            && view.GetMediatorForOpenDialogData(window) is { DialogComponent.ShowCloseButton: true } mediator
            && UIRaycastCheckHelper.IsButtonInteractableAndOnTop(mediator.CloseButton))
            mediator.Leave();
        else
            closeButtonPressed.Fire();
    }

    public void CleanDialogQueue() => queue.Clear();

    public void HoldQueue(object holder, bool isHeld)
    {
        if (isHeld)
            queueHolders.Add(holder);
        else if (queueHolders.Remove(holder) && queueHolders.Count == 0)
            After(null, GoOnWithQueue);
    }

    protected override void Invalidate()
    {
        inTransition = holdsQueueBack = false;
        queueHolders.Clear();
    }

    [Inject]
    private void Listen(
        CityGameStateLoadedFirstTimeSignal cityLoaded, GameStateWillChangeSignal willChange,
        GameStateTransitionFinished transitionFinished,
        DialogWasDestroyedSignal destroyed)
    {
        Subscribe(cityLoaded, () => ExecuteAfterSceneLoad(
            () => After(new WaitForSeconds(DialogHelper.OPEN_QUEUED_DIALOG_DELAY), StartQueue)));
        Subscribe(willChange, _ => inTransition = true);
        Subscribe(transitionFinished, OnTransitionFinished);
        Subscribe(destroyed, OnDialogDestroyed);
    }

    private OpenedDialogData Open(DialogData request)
    {
        ErrorTracking.Log($"Opening Dialog {request.Description}");
        var open = request.Dialog.IsModal ? null : model.GetOpenedDialogData(request.Dialog);
        if (open is not null && request.DialogParams is IAnnouncement news && news != open.DialogParams)
            queue.Enqueue(request);
        var window = open ?? new OpenedDialogData(request);
        if (request.Dialog.IsModal)
            setters.ShowModal(window);
        else
            setters.ShowNonModal(window);
        return window;
    }

    private void Close(OpenedDialogData? window, bool shouldAnimate)
    {
        window?.ShouldUseAnimationsForHiding = shouldAnimate;
        Close(window);
    }

    private void CloseImmediately(OpenedDialogData window)
    {
        if (!model.HasOpenDialog(window))
            return;
        ErrorTracking.Log($"Closing Dialog {window.Description}");
        setters.Close(window);
        if (!model.HasOpenDialogs && !holdsQueueBack && !OpenNextQueueDialog())
            queue.ClearCurrentOpenDialog();
    }

    private bool OpenNextQueueDialog()
    {
        if (closingAll || queueHolders.Count > 0 || model.HasOpenDialogs || queue.Dequeue() is not { } request)
            return false;
        queue.SetCurrentOpenDialog(Open(request));
        return true;
    }

    private void StartQueue()
    {
        queue.Initialize();
        OpenNextQueueDialog();
    }

    private void OnTransitionFinished(GameStateId state)
    {
        inTransition = false;
        if (state == GameStateId.City)
            OpenNextQueueDialog();
    }

    // Runs one frame after the queue was released, to let other code open a window first.
    private void GoOnWithQueue()
    {
        if (!inTransition && !holdsQueueBack)
            OpenNextQueueDialog();
    }

    private void OnDialogDestroyed(OpenedDialogData window)
    {
        if (!window.IsClosing)
            setters.Close(window);
        if (queue.CurrentOpenDialog == window && !holdsQueueBack)
            queue.ClearCurrentOpenDialog();
    }

    private void After(object? wait, Action action)
    {
        CoroutineService.StartCoroutine(Run());

        IEnumerator Run()
        {
            yield return wait;
            action();
        }
    }
}
