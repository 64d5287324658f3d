namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// Sits on the same node as a window's content. Lets the back key press the content's own close button, or close the window if
/// the content has no such button.
/// </summary>
public sealed class BackButtonCloseMediator : SceneObjectWithSignalSubscriber
{
    public Button? CloseButton { get; set; }

    protected override void OnStart()
    {
        if (Node.Get<AbstractContent>() is null)
            ErrorTracking.RecordException(
                "BackButtonCloseMediatorWithoutDialogData", $"{this} has no content beside it; it may sit on the wrong node.");
    }

    [Inject]
    private void Initialize(
        CloseButtonPressedOnCurrentDialogSignal pressed, IDialogModelDataProvider dialogs, CloseDialogCommand close) =>
        Subscribe(pressed, () =>
        {
            // Each press closes only one window. Otherwise, the same press would also close the window below.
            var window = Node.Get<AbstractContent>()?.ParentMediator?.DialogData;
            var press = Stage.Get<LastPress>();
            if (window is null || window != dialogs.CurrentOpenedDialog || press.Frame == Time.Frame || !Node.IsActiveInHierarchy)
                return;
            press.Frame = Time.Frame;
            if (CloseButton is null)
                close.Execute(window);
            else if (UIRaycastCheckHelper.IsButtonInteractableAndOnTop(CloseButton))
                CloseButton.Click();
        });

    private sealed class LastPress
    {
        public int Frame { get; set; } = -1;
    }
}
