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

    // The text field in which the player was typing when a window covered it.
    private InputField? interrupted;

    public AbstractWindowMediator? GetMediatorForOpenDialogData(OpenedDialogData window) =>
        openedDialogViewDict.GetValueOrDefault(window);

    [Inject]
    private void Initialize(
        DialogOpenedSignal opened, DialogClosedSignal closed, AfterAllDialogClosedSignal allClosed, LogoutSignal logout)
    {
        Subscribe(opened, _ => UpdateDialogs());
        Subscribe(closed, _ => UpdateDialogs());

        // A field outside the windows may have been hidden until now, as the chat is.
        Subscribe(allClosed, () =>
        {
            ReturnKeyboard();
            interrupted = null;
        });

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
        ReturnKeyboard();
    }

    // Takes the keyboard from a control in a covered window. Otherwise, a text field there would receive the keys that are meant
    // for the top window.
    private void TakeKeyboardFromCovered()
    {
        if (Stage.Current.Get<EventSystem>().Selected is not { } control || WindowOf(control) == model.CurrentOpenedDialog)
            return;
        if (WindowOf(control) is not { } window || model.HasOpenDialog(window))
            interrupted = control as InputField;
        control.Deselect();
    }

    // Lets the player go on typing once nothing covers the text field any more.
    private void ReturnKeyboard()
    {
        if (interrupted is not { IsActiveAndEnabled: true } field || WindowOf(field) != model.CurrentOpenedDialog)
            return;
        interrupted = null;
        if (Stage.Current.Get<EventSystem>().Selected is null)
            field.Resume();
    }

    private static OpenedDialogData? WindowOf(Component control) =>
        control.Node.GetInParents<AbstractWindowMediator>()?.DialogData;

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
