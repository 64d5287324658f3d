namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>Opens a window immediately. The callback gets the window after <see cref="DialogOpenedSignal"/> was fired.</summary>
public sealed class OpenDialogCommand : Command<DialogData, Action<OpenedDialogData>?>
{
    public void Execute(
        Dialog dialog, DialogBase? contentToShow = null, Action<OpenedDialogData>? callback = null,
        DialogCloseGroup? closeGroup = null) =>
        Execute(new DialogData(dialog, null, contentToShow, closeGroup), callback);

    public void Execute<T>(
        Dialog<T> dialog, T param, DialogBase? contentToShow = null, Action<OpenedDialogData>? callback = null,
        DialogCloseGroup? closeGroup = null) => Execute(new DialogData(dialog, param, contentToShow, closeGroup), callback);
}

/// <summary>Opens a window once the city has loaded, no other window is open and its prerequisites are met.</summary>
public sealed class OpenDialogAsQueuedCommand : Command<DialogData>
{
    public void Execute(
        DialogBase dialog, DialogBase? contentToShow = null, Func<bool>? arePrerequisitesMet = null,
        DialogCloseGroup? closeGroup = null) =>
        Execute(new DialogData(dialog, null, contentToShow, closeGroup, arePrerequisitesMet));

    public void Execute<T>(
        Dialog<T> dialog, T param, DialogBase? contentToShow = null, Func<bool>? arePrerequisitesMet = null,
        DialogCloseGroup? closeGroup = null) =>
            Execute(new DialogData(dialog, param, contentToShow, closeGroup, arePrerequisitesMet));
}

public sealed class CloseDialogCommand : Command<OpenedDialogData?>;

/// <summary>Closes all open windows of the given kind.</summary>
public sealed class CloseDialogTypeCommand : Command<DialogBase>;

public sealed class CloseDialogGroupCommand : Command<DialogCloseGroup>;

public sealed class CloseCurrentDialogCommand : Command;

public sealed class CloseCurrentDialogNonAnimatedCommand : Command;

public sealed class CloseAllDialogsCommand : Command;

public sealed class CloseAllDialogsNonAnimatedCommand : Command;

/// <summary>Acts like the close button of the topmost window. The back key does this while a window is open.</summary>
public sealed class TriggerCloseButtonOnCurrentDialogCommand : Command;

public sealed class CleanDialogQueueCommand : Command;

/// <summary>
/// Holds (true) or releases (false) the queue of windows for an owner. While the queue is held, no queued window opens, so that
/// none appears between two windows that belong together.
/// </summary>
public sealed class HoldDialogQueueCommand : Command<object, bool>;
