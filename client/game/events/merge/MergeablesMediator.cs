/*
 * Keeps one view per occupied cell and turns drags and drops into immediate moves on screen plus a
 * request to the server. Refresh rebuilds all views from the board model, which replaces whatever
 * a drop has shown in advance. Views report the start and end of a drag through
 * HandleCellChangedBeingDragged, which maintains the dragged cell and the drag signals.
 * DropSelectedToPosition asks the rules what a drop means before it moves anything. Positions on
 * screen come from the grid view, so its cells must be set up first.
 */
namespace Tessary.Client.Game.Events.Merge;

/// <summary>Shows the pieces on the board. A dropped piece moves immediately, before the server has answered.</summary>
public sealed class MergeablesMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template cellTemplate = null!, placeholderTemplate = null!;
    [Wired] private readonly Node container = null!;
    [Wired] private readonly MergeGridView gridView = null!;
    [Wired] private readonly CanvasGroup cellsGroup = null!;
    [Wired] private readonly float cellFadeInScale = 2, cellFadeInDuration = 0.5f;

    [Inject] private readonly IMergeBoardModelDataProvider board = null!;
    [Inject] private readonly IMergeRulesDataProvider rules = null!;
    [Inject] private readonly IChainsConfigDataProvider chains = null!;
    [Inject] private readonly IMergeGameViewModelDataManipulator viewModel = null!;
    [Inject] private readonly RequestMoveCellFromToCommand move = null!;
    [Inject] private readonly RequestDeleteMergeableCommand delete = null!;
    [Inject] private readonly MergeBoardCellStartedDragSignal.Trigger startedDrag = null!;
    [Inject] private readonly MergeBoardCellDroppedSignal.Trigger dropped = null!;
    [Inject] private readonly MergeBoardCellReturnSignal.Trigger returned = null!;
    [Inject] private readonly MergeGameMergeableMergedSignal.Trigger merged = null!;
    [Inject] private readonly MergeGameMergeableDeletedSignal.Trigger deleted = null!;

    /// <summary>
    /// The keys are the positions at the last Refresh. A drop moves the nodes but leaves the keys
    /// alone, so until the next Refresh a moved view is still found under its old position.
    /// </summary>
    private readonly Dictionary<int, MergeCellView> posIdToCellView = [];
    /// <summary>
    /// Kept apart from the piece views, so placeholders are never made draggable, marked as merge
    /// targets or found by a drop.
    /// </summary>
    private readonly List<MergeCellView> placeholders = [];
    private MergeBoardCell? draggingCell;

    /// <summary>Shows the current board. If the player is dragging a piece, the drag is cancelled.</summary>
    public void Refresh(List<int> newPositions)
    {
        // Must come before the views are destroyed and replaced, as the drag belongs to one of the
        // old views.
        CancelDrag();
        foreach (var view in posIdToCellView.Values.Concat(placeholders))
            view.Node.Destroy();
        posIdToCellView.Clear();
        placeholders.Clear();
        foreach (var cell in board.GetCells().Values)
        {
            if (cell.IsPlaceholder)
            {
                CreatePlaceholder(cell.Position);
                continue;
            }

            if (cell.IsEmpty)
                continue;
            var view = posIdToCellView[cell.Position] = Create(cellTemplate, cell.Position);
            view.Setup(cell, HandleCellChangedBeingDragged);
            // Only pieces at the given positions are animated; the others simply reappear.
            if (newPositions.Contains(cell.Position))
                view.AnimateForLastGameAction();
        }
    }

    public void SetDraggable(bool isDraggable)
    {
        foreach (var view in posIdToCellView.Values)
            view.SetDraggable(isDraggable);
    }

    public void HighlightPotentialMergeTargets(bool isOn)
    {
        // Runs through all views even when switching off, so marks from an earlier drag are
        // removed. A view is marked only if it holds the same content as the dragged piece, lies
        // elsewhere, and the content has a next stage in its chain.
        foreach (var (position, view) in posIdToCellView)
        {
            view.MarkAsPossibleMergeTarget(
                isOn && draggingCell is not null && position != draggingCell.Position
                && board.GetCellAtPosition(position)?.Content == draggingCell.Content
                && !chains.IsLastInChain(draggingCell.Content));
        }
    }

    public void DropSelectedToPosition(int from, int to)
    {
        var action = rules.GetActionForMove(from, to);
        // Set before the request goes out, and also for a return, so the view model knows the
        // action that later updates belong to.
        viewModel.SetGameAction(action);
        if (action == MergeGameAction.Return || !posIdToCellView.TryGetValue(from, out var view))
        {
            ReturnCell(from);
            return;
        }

        // The piece snaps to its target without waiting for the server; the next Refresh sets the
        // final state.
        view.Node.Position = gridView.GetPosition(to);
        if (posIdToCellView.TryGetValue(to, out var target))
        {
            // In a merge the piece on the target cell is scaled to zero, so that only the dropped
            // one stays visible. In a swap it takes the place the dropped piece came from: a drop
            // from 3 on 8 sends the piece on 8 to 3.
            if (action == MergeGameAction.Merge)
                target.Node.LocalScale = default;
            else
                target.Node.Position = gridView.GetPosition(from);
        }

        if (action == MergeGameAction.Merge)
            merged.Fire(to);
        move.Execute(from, to);
    }

    public void DeleteMergeable(int position)
    {
        // The signal goes out before the request, so listeners can react at once. The view itself
        // stays until a Refresh.
        deleted.Fire(position);
        delete.Execute(position);
    }

    /// <summary>
    /// Positions without a view are left out, so the list can be shorter than the order's list of
    /// cells.
    /// </summary>
    public List<MergeCellView> GetViewsToCompleteOfferWith(string chestId) =>
        [.. board.GetCellsForOrder(chestId).Select(posIdToCellView.GetValueOrDefault).OfType<MergeCellView>()];

    [Inject]
    private void Listen(MergeBoardCellsPlaceholderAddedSignal added) => Subscribe(added, position =>
    {
        // The placeholder starts at the enlarged scale and shrinks to its normal size of 1.
        var view = CreatePlaceholder(position);
        view.Node.LocalScale = new Vector2(cellFadeInScale);
        view.Node.TweenScale(1, cellFadeInDuration).WithEase(Ease.InBounce);
    });

    private MergeCellView CreatePlaceholder(int position)
    {
        var view = Create(placeholderTemplate, position);
        placeholders.Add(view);
        return view;
    }

    private MergeCellView Create(Template template, int position)
    {
        var view = Container.Instantiate<MergeCellView>(template, container);
        view.Node.Position = gridView.GetPosition(position);
        return view;
    }

    private void ReturnCell(int from)
    {
        if (posIdToCellView.TryGetValue(from, out var view))
            view.ReturnTo(gridView.GetPosition(from));
        // Fires even if no view was found, so listeners still learn that the drag is over.
        returned.Fire(from);
    }

    private void CancelDrag()
    {
        if (draggingCell is not { Position: var position })
            return;
        draggingCell = null;
        // Dragging turned raycasts off for the whole group. They are restored here because the
        // dragged view is about to be destroyed and can't be relied on to report the end of its
        // drag.
        cellsGroup.BlocksRaycasts = true;
        returned.Fire(position);
    }

    private void HandleCellChangedBeingDragged(bool isDragged, int position)
    {
        // While a piece is dragged, all pieces let the pointer through, so that the cells below notice the pointer.
        cellsGroup.BlocksRaycasts = !isDragged;
        if (!posIdToCellView.TryGetValue(position, out var view))
        {
            ErrorTracking.RecordException(
                "MergeEventDragStateNoMergeableAtPosition",
                $"When changing the drag state of mergeable at position {position} no view was found.");
            return;
        }

        view.ShowInFront();
        // Filled only while a drag lasts. HighlightPotentialMergeTargets and CancelDrag both read
        // it and treat null as no drag.
        draggingCell = isDragged ? board.GetCellAtPosition(position) : null;
        if (isDragged)
            startedDrag.Fire(position);
        else
            dropped.Fire(position);
    }
}
