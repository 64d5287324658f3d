namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>A window was opened, opened again, or shown again because the window above it has closed.</summary>
public sealed class DialogOpenedSignal : Signal<DialogOpenedSignal, OpenedDialogData>;

public sealed class DialogClosedSignal : Signal<DialogClosedSignal, OpenedDialogData>;

public sealed class AllDialogClosedSignal : Signal<AllDialogClosedSignal>;

public sealed class AfterAllDialogClosedSignal : Signal<AfterAllDialogClosedSignal>;

/// <summary>A closed window has finished hiding and is about to be destroyed.</summary>
public sealed class DialogCloseAnimationCompleteSignal : Signal<DialogCloseAnimationCompleteSignal, OpenedDialogData>;

public sealed class DialogWasDestroyedSignal : Signal<DialogWasDestroyedSignal, OpenedDialogData>;

/// <summary>No window from the queue is open any more. Can be fired several times in a row.</summary>
public sealed class DialogQueueIsFinishedSignal : Signal<DialogQueueIsFinishedSignal>;

/// <summary>
/// The back key was pressed, but the current window has no usable close button. The window's content may react instead.
/// </summary>
public sealed class CloseButtonPressedOnCurrentDialogSignal : Signal<CloseButtonPressedOnCurrentDialogSignal>;

/// <summary>The player tapped outside the topmost window, which closes now.</summary>
public sealed class DialogBackgroundTappedSignal : Signal<DialogBackgroundTappedSignal>;
