
/*
 * OnUpdate records when the top window finished its animation, and OnPointerDown judges each press
 * against that record. OnPointerClick then acts on the stored verdict. Separately, the opened,
 * closed and logout signals run Refresh, which puts the canvas below the top window and fades it
 * in or out.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// Dims everything below the topmost window. A tap on the dimmed area closes the window, unless the window is modal. A tap right
/// after the window has appeared is ignored, because the player had not seen the window yet.
/// </summary>
public sealed class DialogBackgroundMediator : SceneObjectWithSignalSubscriber, IPointerDownHandler, IPointerClickHandler
{
    private const int BACKGROUND_ORDER_OFFSET = 2, FramesToNotice = 2;
    private const double SecondsToNotice = 0.25;

    [Wired] private readonly Canvas modalCanvas = null!;
    [Wired] private readonly CanvasGroup modalCanvasGroup = null!;

    private IDialogModelDataProvider dialogs = null!;
    private IDialogSystemDataProvider view = null!;
    private DialogBackgroundTappedSignal.Trigger tapped = null!;
    private Tween? fade;
    private (OpenedDialogData? Window, double Time, int Frame) inSight;
    private bool isPressedUnseeing;

    public float FadeInTime { get; set; } = 0.2f;

    public float FadeOutTime { get; set; } = 0.2f;

    /// <summary>
    /// Judged at the press, so holding the finger down longer does not make an early tap count.
    /// Frames are checked too, since one slow frame can outlast 0.25 seconds. In sight since frame
    /// 100, a press in frame 102 with FramesLate 1 gives 1 &lt; 2 and is ignored.
    /// </summary>
    public void OnPointerDown(PointerEvent pointer) => isPressedUnseeing = inSight.Window != dialogs.CurrentOpenedDialog
        || Time.Real - inSight.Time < SecondsToNotice
        || Time.Frame - Stage.Get<InputState>().FramesLate - inSight.Frame < FramesToNotice;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (isPressedUnseeing || dialogs.CurrentOpenedDialog is not { Dialog.IsModal: false, FinishedAnimating: true } window)
            return;
        tapped.Fire();
        view.GetMediatorForOpenDialogData(window)?.Leave();
    }

    protected override void OnUpdate()
    {
        // A window that is still animating counts as none, so its time starts only when the
        // animation ends.
        var window = dialogs.CurrentOpenedDialog is { FinishedAnimating: true } top ? top : null;
        if (window != inSight.Window)
            inSight = (window, Time.Real, Time.Frame);
    }

    [Inject]
    private void Initialize(
        IDialogModelDataProvider dialogs, IDialogSystemDataProvider view, DialogBackgroundTappedSignal.Trigger tapped,
        DialogOpenedSignal opened, DialogClosedSignal closed, LogoutSignal logout)
    {
        this.dialogs = dialogs;
        this.view = view;
        this.tapped = tapped;
        Subscribe(opened, _ => Refresh());
        Subscribe(closed, _ => Refresh());
        Subscribe(logout, Refresh);
    }

    private void Refresh()
    {
        var top = dialogs.CurrentOpenedDialog;
        var dims = top is not null;
        if (top is not null)
            modalCanvas.SortingOrder = top.Order - BACKGROUND_ORDER_OFFSET;
        // BlocksRaycasts also remembers the last target state, so opening a second window moves
        // the canvas without restarting the fade.
        if (modalCanvasGroup.BlocksRaycasts == dims)
            return;
        modalCanvasGroup.BlocksRaycasts = dims;
        fade?.Kill();
        fade = modalCanvasGroup.TweenAlpha(dims ? 1 : 0, dims ? FadeInTime : FadeOutTime).WithEase(Ease.Linear);
    }
}
