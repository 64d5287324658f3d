/*
 * Shows and hides a window by fading and scaling it. Show and Hide both stop the running animation
 * first and then start their own through Animate, which switches the canvas's pixel-perfect mode
 * off until the scaling ends. The canvas stays enabled while the window shrinks and is disabled
 * just before the callback of Hide runs.
 */
using static Tessary.Client.Engine.Ui.Dialogs.Windows.DialogSystemWindowConstants;

namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public abstract partial class AbstractWindowMediator
{
    private static readonly Vector2 AnimationScale = new(0.4f);

    private Tween? fade, scaleTween;
    private Routine? showing;
    /// <summary>
    /// The canvas setting to put back after an animation, or null when there is nothing to restore.
    /// </summary>
    private bool? canvasWasPixelPerfect;

    public bool IsShown { get; private set; }

    private CanvasGroup CanvasGroup => field ??= Node.GetOrAdd<CanvasGroup>();

    public void Show()
    {
        IsShown = true;
        Node.Get<GraphicRaycaster>()?.Enabled = true;
        StopAnimating();
        AnimateShow();
    }

    /// <summary>
    /// Ignores touches from now on and plays the hide animation. Calls back when the window is no longer visible.
    /// </summary>
    public void Hide(Action<AbstractWindowMediator>? onHideComplete = null)
    {
        IsShown = false;
        Node.Get<GraphicRaycaster>()?.Enabled = false;
        StopAnimating();
        Animate(ALPHA_INVISIBLE, AnimationScale, Ease.InBack, () =>
        {
            Canvas.Enabled = false;
            onHideComplete?.Invoke(this);
        });
    }

    protected virtual void AnimateShow()
    {
        Canvas.Enabled = true;
        CanvasGroup.Alpha = ALPHA_INVISIBLE;
        DialogStyle.Node.LocalScale = AnimationScale;
        showing = StartRoutine(Grow());

        // Waits for the next frame. Building the window makes this frame long, and the animation would skip its beginning.
        IEnumerator Grow()
        {
            yield return null;
            Animate(ALPHA_VISIBLE, Vector2.One, Ease.OutBack, () => DialogData.FinishedAnimating = true);
        }
    }

    private void Animate(float alpha, Vector2 scale, Ease ease, Action done)
    {
        // StopAnimating has to run before this line. Otherwise a second animation would save the
        // false set by the first one, and the canvas would never become pixel-perfect again.
        canvasWasPixelPerfect = Canvas.PixelPerfect;
        Canvas.PixelPerfect = false;
        fade = CanvasGroup.TweenAlpha(alpha, ANIMATION_TIME_ALPHA);
        scaleTween = DialogStyle.Node.TweenScale(scale, ANIMATION_TIME_SCALE).WithEase(ease).OnComplete(() =>
        {
            RestorePixelPerfect();
            done();
        });
    }

    private void StopAnimating()
    {
        // Hiding within the first frame must also stop the waiting routine, or it would grow the
        // window again.
        showing?.Stop();
        fade?.Kill();
        scaleTween?.Kill();
        RestorePixelPerfect();
    }

    private void RestorePixelPerfect()
    {
        // Clearing the saved value makes a second call harmless: it assigns the canvas its own
        // present setting.
        Canvas.PixelPerfect = canvasWasPixelPerfect ?? Canvas.PixelPerfect;
        canvasWasPixelPerfect = null;
    }
}
