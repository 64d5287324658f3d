using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public interface IDialogSystemDataProvider
{
    /// <summary>
    /// Returns the component that controls the window. Null before the window is first shown, and after it was closed.
    /// </summary>
    AbstractWindowMediator? GetMediatorForOpenDialogData(OpenedDialogData window);
}

/// <summary>Shows and hides windows to match the model. While a window is open, the map gets no input.</summary>
public sealed class DialogSystemView(
    IDialogModelDataProvider model, IInputController input, CloseDialogCommand closeDialog,
    DialogCloseAnimationCompleteSignal.Trigger hidden)
    : SignalSubscriber, IDialogSystemDataProvider
{
    // The value is null while the window is being loaded, or if loading has failed and the window is about to be closed.
    private readonly Dictionary<OpenedDialogData, AbstractWindowMediator?> openedDialogViewDict = [];

    public AbstractWindowMediator? GetMediatorForOpenDialogData(OpenedDialogData window) =>
        openedDialogViewDict.GetValueOrDefault(window);

    [Inject]
    private void Initialize(DialogOpenedSignal opened, DialogClosedSignal closed, LogoutSignal logout)
    {
        Subscribe(opened, _ => UpdateDialogs());
        Subscribe(closed, _ => UpdateDialogs());

        // The model was created earlier, so it learns of the logout first and has already forgotten all windows. This update
        // removes the windows from the screen.
        Subscribe(logout, UpdateDialogs);
    }

    // Goes through copies of the lists, because loading or closing a window calls this method again.
    private void UpdateDialogs()
    {
        foreach (var window in model.GetOpenDialogs())
        {
            if (window.IsShown && model.HasOpenDialog(window) && openedDialogViewDict.TryAdd(window, null))
                LoadDialog(window);
        }

        foreach (var window in openedDialogViewDict.Keys.ToArray())
        {
            if (model.HasOpenDialog(window))
                UpdateDialog(window, GetMediatorForOpenDialogData(window));
            else if (openedDialogViewDict.Remove(window, out var mediator))
                RemoveDialog(window, mediator);
        }

        input.SetActive(!model.HasOpenDialogs, this);
        TakeKeyboardFromCovered();
    }

    // Takes the keyboard from a control in a covered window. Otherwise, a text field there would receive the keys that are meant
    // for the top window.
    private void TakeKeyboardFromCovered()
    {
        if (Stage.Current.Get<EventSystem>().Selected is { } control
            && control.Node.GetInParents<AbstractWindowMediator>()?.DialogData != model.CurrentOpenedDialog)
            control.Deselect();
    }

    private void LoadDialog(OpenedDialogData window)
    {
        Node? root = null;
        try
        {
            root = DialogHelper.LoadDialog(window.DialogName);
            if (root?.GetInChildren<AbstractWindowMediator>() is { } mediator)
            {
                mediator.RootSceneNode = root;
                mediator.Init(window);
                openedDialogViewDict[window] = mediator;
                return;
            }

            if (root is null)
            {
                ErrorTracking.RecordException(
                    "DialogRootObjectNotFound",
                    $"The template of the dialog {window.DialogName} was not found in any folder \"windows\".");
                ContentMistakes.Report($"The window {window.DialogName} is missing");
            }
            else
                ErrorTracking.RecordException(
                    "AbstractWindowMediatorNotFound",
                    $"You are opening a window that does not contain a {nameof(AbstractWindowMediator)}");
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException(
                exception.GetType().Name, $"{exception.Message}\n Stacktrace: \n {exception.StackTrace}");
        }

        window.IsClosing = true;
        root?.DestroyNow();
        closeDialog.Execute(window);
    }

    private void UpdateDialog(OpenedDialogData window, AbstractWindowMediator? mediator)
    {
        if (mediator is null)
            return;
        if (mediator.IsDestroyed)
        {
            ErrorTracking.Log($"Auto closing dialog ({window.DialogName}) because view has been destroyed.");
            closeDialog.Execute(window);
            return;
        }

        mediator.SetupSortOrder(window.Order);
        if (window.IsShown && !mediator.IsShown)
            mediator.Show();
        else if (!window.IsShown && mediator.IsShown)
            mediator.Hide();
    }

    private void RemoveDialog(OpenedDialogData window, AbstractWindowMediator? mediator)
    {
        if (!mediator.IsAlive())
            return;
        window.IsClosing = true;
        if (window.ShouldUseAnimationsForHiding && mediator.Node.IsActiveInHierarchy)
            mediator.Hide(Destroy);
        else
            Destroy(mediator);

        void Destroy(AbstractWindowMediator gone)
        {
            hidden.Fire(window);
            gone.RootSceneNode.Destroy();
        }
    }
}
