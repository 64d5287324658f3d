/*
 * Follows the pointer during a drag through hover signals and decides on the drop what happens to
 * the piece. Cells and the bin report entering and leaving, which keeps toPosition and
 * isHoveringBin current until OnDrop reads them. The actual move or deletion is left to
 * MergeablesMediator, which also learns from each state change whether pieces can be dragged and
 * targets are highlighted.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>
/// Tracks where the player drags a piece, and moves or deletes the piece when it is dropped. Only one finger can drag.
/// </summary>
public sealed class MergeDragDropMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly MergeablesMediator mergeablesMediator = null!;

    [Inject] private readonly IQuorStandaloneInputModule input = null!;

    private int toPosition = MergeBoardModel.INVALID_POSITION_ID;
    private bool isHoveringBin;

    protected override void OnStart() => input.IsMultitouchEnabled = false;

    protected override void OnDestroy()
    {
        // The input module outlives this object, so multitouch must be switched on again for the
        // rest of the game.
        if (input is not null)
            input.IsMultitouchEnabled = true;
        base.OnDestroy();
    }

    [Inject]
    private void Listen(
        MergeGameStateChangedSignal stateChanged, MergeBoardCoordinateHoveredSignal hovered, MergeBoardCoordinateLeftSignal left,
        MergeBoardBinHoveredSignal binHovered, MergeBoardBinAreaLeftSignal binLeft, MergeBoardCellDroppedSignal dropped,
        MergeBoardCellReturnSignal returned)
    {
        Subscribe(stateChanged, state =>
        {
            mergeablesMediator.SetDraggable(state == MergeGameState.Idle);
            mergeablesMediator.HighlightPotentialMergeTargets(state == MergeGameState.Dragging);
        });
        Subscribe(hovered, position => toPosition = position);
        Subscribe(left, position =>
        {
            // The pointer may enter the next cell before it leaves this cell.
            if (toPosition == position)
                toPosition = MergeBoardModel.INVALID_POSITION_ID;
        });
        Subscribe(binHovered, () => isHoveringBin = true);
        Subscribe(binLeft, () => isHoveringBin = false);
        Subscribe(dropped, OnDrop);
        Subscribe(returned, _ => toPosition = MergeBoardModel.INVALID_POSITION_ID);
    }

    private void OnDrop(int position)
    {
        // The bin comes first, so a piece dropped there is deleted even if a cell still counts as
        // hovered.
        if (isHoveringBin)
        {
            mergeablesMediator.DeleteMergeable(position);
            return;
        }

        // Copied before the reset, so the next drag starts without an old target. Outside the
        // cells, the target passed on is INVALID_POSITION_ID.
        var target = toPosition;
        toPosition = MergeBoardModel.INVALID_POSITION_ID;
        mergeablesMediator.DropSelectedToPosition(position, target);
    }
}
