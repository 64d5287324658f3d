namespace Tessary.Client.Engine.Ui.Dialogs;

/// <summary>A window was opened, opened again, or shown again because the one above it closed.</summary>
public sealed class DialogOpenedSignal : Signal<DialogOpenedSignal, OpenedDialogData>;

public sealed class DialogClosedSignal : Signal<DialogClosedSignal, OpenedDialogData>;

public sealed class AllDialogClosedSignal : Signal<AllDialogClosedSignal>;

public sealed class AfterAllDialogClosedSignal : Signal<AfterAllDialogClosedSignal>;

/// <summary>A closed window has finished hiding and is about to be destroyed.</summary>
public sealed class DialogCloseAnimationCompleteSignal : Signal<DialogCloseAnimationCompleteSignal, OpenedDialogData>;

public sealed class DialogWasDestroyedSignal : Signal<DialogWasDestroyedSignal, OpenedDialogData>;

/// <summary>The queue has no current window any more; also fired when it never had one.</summary>
public sealed class DialogQueueIsFinishedSignal : Signal<DialogQueueIsFinishedSignal>;

/// <summary>The back key was pressed, but the current window has no usable close button. Its content may react instead.</summary>
public sealed class CloseButtonPressedOnCurrentDialogSignal : Signal<CloseButtonPressedOnCurrentDialogSignal>;

/// <summary>The player tapped outside the topmost window, which closes now.</summary>
public sealed class DialogBackgroundTappedSignal : Signal<DialogBackgroundTappedSignal>;
