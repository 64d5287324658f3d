namespace Tessary.Client.Game.Events.Merge;

/// <summary>Moves a piece with the pointer.</summary>
public sealed class MergeCellDragHandler : Component, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    public Action<bool>? DragModeChanged { get; set; }

    public void OnBeginDrag(PointerEvent pointer) => DragModeChanged?.Invoke(true);

    public void OnDrag(PointerEvent pointer) => Node.Position = pointer.Position;

    public void OnEndDrag(PointerEvent pointer) => DragModeChanged?.Invoke(false);
}

public sealed class MergeCellSelectHandler : SceneObjectWithSignalSubscriber, IPointerClickHandler
{
    [Wired] private readonly Image highlight = null!;

    [Inject] private readonly MergeBoardCellPressedSignal.Trigger pressed = null!;

    public int PositionId { get; set; }

    public void OnPointerClick(PointerEvent pointer) => pressed.Fire(PositionId);

    /// <summary>Restores the highlight, because every update of the board creates new views but keeps the selection.</summary>
    protected override void OnStart() =>
        highlight.Node.SetActive(Node.GetInParents<MergeBoardSelectionMediator>()?.GetSelectedPositionId() == PositionId);

    [Inject]
    private void Listen(MergeBoardSelectionUpdatedSignal selected) =>
        Subscribe(selected, position => highlight.Node.SetActive(position == PositionId));
}

/// <summary>The area around the pieces. A click on this area clears the selection.</summary>
public sealed class MergeCellDeselectAllCellsHandler : Component, IPointerClickHandler
{
    [Inject] private readonly MergeBoardClearSelectionPressedSignal.Trigger pressed = null!;

    public void OnPointerClick(PointerEvent pointer) => pressed.Fire();
}

/// <summary>Reports when a piece is dragged over a cell of the board or over the bin.</summary>
public sealed class MergeCellDragDropReceiver : SceneObjectWithSignalSubscriber, IPointerEnterHandler, IPointerExitHandler
{
    private Action<int>? onEntered, onExited;
    private bool pointerDidEnterBoundaries;
    private int position;

    public void Setup(int position, Action<int> onEntered, Action<int> onExited)
    {
        this.position = position;
        this.onEntered = onEntered;
        this.onExited = onExited;
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        pointerDidEnterBoundaries = true;
        if (pointer.IsDragging)
            onEntered?.Invoke(position);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        pointerDidEnterBoundaries = false;
        if (pointer.IsDragging)
            onExited?.Invoke(position);
    }

    [Inject]
    private void Listen(MergeBoardCellStartedDragSignal started) => Subscribe(started, _ =>
    {
        if (pointerDidEnterBoundaries)
            onEntered?.Invoke(position);
    });
}
