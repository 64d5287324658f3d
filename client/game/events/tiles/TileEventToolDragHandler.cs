/*
 * Moves a tool with the pointer and reports the start and end of the drag through commands.
 * SetupTool must run first, because OnBeginDrag refuses to start without a tool. From then on
 * isDragging stays true until ResetAfterAnimation, which OnEndDrag calls directly or leaves to the
 * tool's animation.
 */
namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Lets the player drag a tool from its slot. <see cref="OnEndDrag"/> is called after the drop on a cell.</summary>
public sealed class TileEventToolDragHandler : Component, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    private const float DRAGGING_ALPHA = 0.9f;

    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly Image toolImage = null!, draggingToolImage = null!;
    [Wired] private readonly Node draggingTool = null!;
    [Wired] private readonly float beginEndDragAnimationDuration = 0.1f, fadeInTime = 0.5f;
    [Wired] private readonly Animator? animator;

    [Inject] private readonly ChangeSelectedTileMechanicToolCommand changeSelectedTool = null!;
    [Inject] private readonly ResetSelectedTileMechanicToolCommand resetSelectedTool = null!;
    [Inject] private readonly ITileEventViewDataProvider view = null!;

    private ITileEventTool? tileEventTool;
    /// <summary>
    /// Resting place of the dragged picture, read once at the first drag. Later drags may begin
    /// while a tween is still moving the picture, so its position can't be read again.
    /// </summary>
    private Vector2? offset;
    private bool isDragging;

    public void SetupTool(ITileEventTool tool, Sprite? sprite)
    {
        tileEventTool = tool;
        toolImage.Sprite = sprite;
        draggingToolImage.Sprite = sprite;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        // The toolbar slot disables this component when the player has none of the tools left.
        if (tileEventTool is null || !Enabled)
            return;
        isDragging = true;
        offset ??= draggingTool.LocalPosition;
        toolImage.Enabled = false;
        // Starts at the slot's position and slides out to the offset, so the picture doesn't jump.
        draggingTool.LocalPosition = Vector2.Zero;
        draggingTool.SetActive(true);
        draggingTool.TweenLocalPosition(offset.Value, beginEndDragAnimationDuration).For(this);
        // Lets the pointer through to the cells below the tool.
        canvasGroup.BlocksRaycasts = false;
        canvasGroup.Alpha = DRAGGING_ALPHA;
        changeSelectedTool.Execute(tileEventTool);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isDragging)
            Node.Position = pointer.Position;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!isDragging)
            return;
        // The trigger is named after the tool's id, and its animation has to end with
        // ResetAfterAnimation. Otherwise the tool would stay away from its slot and remain
        // selected.
        if (view.IsToolUsagePending && animator is not null)
            animator.SetTrigger(tileEventTool!.Id);
        else
            ResetAfterAnimation();
    }

    /// <summary>Puts the tool back into its slot. After the tool has been used, its animation calls this method.</summary>
    [Callable]
    public void ResetAfterAnimation()
    {
        // Makes a second call harmless, so the selection is reset only once for each drag.
        if (!isDragging)
            return;
        isDragging = false;
        Node.AnchoredPosition = Vector2.Zero;
        toolImage.Enabled = true;
        draggingTool.SetActive(false);
        canvasGroup.BlocksRaycasts = true;
        canvasGroup.TweenAlpha(1, fadeInTime).For(this);
        resetSelectedTool.Execute(tileEventTool!);
    }

    protected override void OnDestroy()
    {
        // Without this, a tool destroyed in the middle of a drag would remain selected.
        if (isDragging)
            resetSelectedTool.Execute(tileEventTool!);
    }
}
