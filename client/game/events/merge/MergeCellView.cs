/*
 * Draws one piece of the merge board and runs its animations. Setup ties the view to a cell and
 * connects the drag handler, whose begin and end events arrive in HandleDrag and are passed on
 * with the cell's position. Movement across the board animates Node, while the lift, scale and
 * wiggle of a drag animate image.Node. New animations first stop those they would conflict with.
 */
namespace Tessary.Client.Game.Events.Merge;

/// <summary>
/// Shows a piece on the merge board, which the player can click and drag. Also marks the cell of a piece that is about to arrive.
/// </summary>
public sealed class MergeCellView : SceneObjectWithSignalSubscriber
{
    private const float FULL_ROTATION_CLOCKWISE = -359.9f;

    [Wired]
    private readonly float wiggleDuration = 0.5f, wiggleAngle = 0.5f, dragAnimationDuration = 0.5f, dragOffset, dragSize = 1,
        rotationTime = 8, fadeTime = 0.2f, maxHighlightOpacity = 0.8f;

    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly Image image = null!;
    [Wired] private readonly MergeCellDragHandler? dragHandler;
    [Wired] private readonly MergeCellSelectHandler? selectHandler;
    [Wired] private readonly CanvasGroup? circularHighlight;

    [Inject] private readonly IMergeEventSpriteResolver sprites = null!;
    [Inject] private readonly IMergeGameViewModelDataProvider viewModel = null!;

    private Action<bool, int>? dragModeChanged;
    private Sequence? wiggle;
    private Tween? returning;
    private int cellPosition;

    public void Setup(MergeBoardCell cell, Action<bool, int> onDragModeChanged)
    {
        cellPosition = cell.Position;
        dragModeChanged = onDragModeChanged;
        image.Sprite = sprites.GetMergeableSprite(cell.Content ?? "");
        selectHandler?.PositionId = cell.Position;
        dragHandler?.DragModeChanged = HandleDrag;
        canvasGroup.Alpha = 1;
    }

    /// <summary>Makes the piece pulse: strongly if the last action created it, slightly if the last action moved it.</summary>
    public void AnimateForLastGameAction()
    {
        var strength = viewModel.GetLastAction() switch
        {
            MergeGameAction.Generator or MergeGameAction.Merge or MergeGameAction.LuckyDraw => 0.3f,
            MergeGameAction.Move or MergeGameAction.Swap or MergeGameAction.Return => 0.1f,
            _ => 0,
        };
        if (strength > 0)
            Node.PunchScale(new Vector2(strength), 0.5f);
    }

    /// <summary>
    /// Works through raycasts, so while this is off, the handlers under the canvas group receive no
    /// clicks either.
    /// </summary>
    public void SetDraggable(bool isDraggable) => canvasGroup.BlocksRaycasts = isDraggable;

    public void MarkAsPossibleMergeTarget(bool isTarget)
    {
        if (circularHighlight is null)
            return;
        // The fade runs on the canvas group and the rotation on its node, so both need stopping.
        // Otherwise a second call with true would add another endless rotation to the running one.
        circularHighlight.KillTweens();
        circularHighlight.Node.KillTweens();
        circularHighlight.TweenAlpha(isTarget ? maxHighlightOpacity : 0, fadeTime);
        if (isTarget)
        {
            circularHighlight.Node.TweenRotation(FULL_ROTATION_CLOCKWISE, rotationTime).Relative().WithEase(Ease.Linear)
                .WithLoops(Tween.Forever);
        }
    }

    public void AnimateToOrder(Vector2 target, float duration, Ease ease)
    {
        ShowInFront();
        canvasGroup.KillTweens();
        Node.KillTweens();
        // The fade waits for the second half of the flight: with a duration of 1, the piece stays
        // opaque for 0.5 seconds and fades during the other 0.5.
        canvasGroup.TweenAlpha(0, duration / 2).WithDelay(duration / 2).WithEase(ease);
        Node.TweenPosition(target, duration).WithEase(ease);
    }

    public void ReturnTo(Vector2 position)
    {
        Node.KillTweens();
        // Kept so that HandleDrag can stop it when the player grabs the piece again on its way
        // back. Otherwise the tween and the pointer would both set the position.
        returning = Node.TweenPosition(position, dragAnimationDuration);
    }

    /// <summary>
    /// The last sibling is drawn on top. The node must have a parent.
    /// </summary>
    public void ShowInFront() => Node.SiblingIndex = Node.Parent!.Children.Count - 1;

    /// <summary>
    /// A random start angle keeps the highlights of several targets from turning in step.
    /// </summary>
    protected override void OnStart() =>
        circularHighlight?.Node.LocalRotation = Stage.Get<RandomSource>().Range(FULL_ROTATION_CLOCKWISE, 0f);

    private void HandleDrag(bool isDragged)
    {
        // The callback may destroy this view, so the check below must come after it and before any
        // node is touched.
        dragModeChanged?.Invoke(isDragged, cellPosition);
        if (IsDestroyed)
            return;
        if (isDragged)
            returning?.Kill();
        wiggle?.Kill();
        image.Node.KillTweens();
        // A stopped wiggle can leave the image tilted, so the angle is reset before the next
        // animation starts.
        image.Node.LocalRotation = 0;
        wiggle = isDragged ? AnimationHelper.Wiggle.Start(image.Node, wiggleAngle, wiggleDuration) : null;
        image.Node.TweenLocalPosition(new Vector2(0, isDragged ? dragOffset : 0), dragAnimationDuration).WithEase(Ease.InOutSine);
        image.Node.TweenScale(isDragged ? dragSize : 1, dragAnimationDuration).WithEase(Ease.InOutSine);
    }
}
