/*
 * Switches between an open and a closed bin, and signals when a piece enters or leaves its area.
 * The receiver's hover callbacks drive both steps. The signals for a deleted or returned piece run
 * the leave step as well.
 */
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>The bin, where players throw pieces away. The bin opens while a piece is held over it.</summary>
public sealed class BinView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly MergeCellDragDropReceiver receiver = null!;
    [Wired] private readonly Node activeBin = null!, inactiveBin = null!;
    [Wired] private readonly TextTooltip tooltip = null!;

    [Inject] private readonly MergeBoardBinHoveredSignal.Trigger hovered = null!;
    [Inject] private readonly MergeBoardBinAreaLeftSignal.Trigger left = null!;
    [Inject] private readonly IMergeLocalizationProvider texts = null!;

    protected override void OnStart()
    {
        // The bin is no cell of the board, so it registers with the invalid position.
        receiver.Setup(MergeBoardModel.INVALID_POSITION_ID, _ => OnBinHoverEnter(), _ => OnBinHoverLeave());
        tooltip.SetParam(texts.GetLocalizedText(MergeLocalizationProvider.EntryType.ToolTip_TrashCan));
    }

    [Inject]
    private void Listen(MergeGameMergeableDeletedSignal deleted, MergeBoardCellReturnSignal returned)
    {
        // Both ways in which a drag can end close the bin, whether or not the receiver reports a
        // leave. The left signal can therefore fire again for the same hover.
        Subscribe(deleted, _ => OnBinHoverLeave());
        Subscribe(returned, _ => OnBinHoverLeave());
    }

    private void OnBinHoverEnter()
    {
        Open(true);
        hovered.Fire();
    }

    private void OnBinHoverLeave()
    {
        Open(false);
        left.Fire();
    }

    private void Open(bool isOpen)
    {
        activeBin.SetActive(isOpen);
        inactiveBin.SetActive(!isOpen);
    }
}
