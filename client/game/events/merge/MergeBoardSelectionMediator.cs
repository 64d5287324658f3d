/*
 * Keeps the selected board position and shows the selected piece in a tooltip and an info panel.
 * The selection mediator turns cell presses, clear requests, waits for the server and drag starts
 * into one stored position, and announces it with MergeBoardSelectionUpdatedSignal. The other two
 * classes store no selection: on that signal they look up the cell in the board model and switch
 * their nodes on or off. A cleared selection takes the same path, as INVALID_POSITION_ID.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Events.Merge;

public sealed class MergeBoardSelectionMediator : SceneObjectWithSignalSubscriber
{
    [Inject] private readonly MergeBoardSelectionUpdatedSignal.Trigger selected = null!;

    private int selectedPosition = MergeBoardModel.INVALID_POSITION_ID;

    public int GetSelectedPositionId() => selectedPosition;

    protected override void OnStart() => ClearSelection();

    [Inject]
    private void Listen(
        MergeBoardCellPressedSignal pressed, MergeBoardClearSelectionPressedSignal cleared,
        MergeBoardWaitForBackendSignal waiting,
        MergeBoardCellStartedDragSignal started)
    {
        Subscribe(pressed, Select);
        Subscribe(cleared, ClearSelection);
        // The server's answer can change the cells, so a position selected before the request
        // might hold another piece afterwards.
        Subscribe(waiting, ClearSelection);
        Subscribe(started, _ => ClearSelection());
    }

    private void ClearSelection() => Select(MergeBoardModel.INVALID_POSITION_ID);

    private void Select(int position)
    {
        // The field is set before the signal fires, so a subscriber that calls
        // GetSelectedPositionId during the signal already gets the new position.
        selectedPosition = position;
        selected.Fire(position);
    }
}

/// <summary>
/// Sets up the tooltip that shows the chain of the selected piece. Two equal pieces merge into the next piece of their chain.
/// </summary>
public sealed class MergeChainToolTipMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ConfiguredTooltip tooltip = null!;

    [Inject] private readonly IChainsConfigDataProvider chains = null!;
    [Inject] private readonly IMergeBoardModelDataProvider board = null!;

    [Inject]
    private void Listen(MergeBoardSelectionUpdatedSignal selected) => Subscribe(selected, position =>
    {
        var content = board.GetCellAtPosition(position)?.Content;
        var chain = chains.GetChainForCell(content);
        tooltip.Node.SetActive(chain is not null);
        if (chain is not null)
        {
            // The parameter needs a piece id, so this relies on GetChainForCell finding no chain
            // for null content.
            tooltip.SetTooltipConfig(MergeChainTooltip.For(chain, content!));
        }
        else if (position != MergeBoardModel.INVALID_POSITION_ID)
        {
            // With INVALID_POSITION_ID nothing is selected and a missing chain is expected, so
            // only other positions are recorded.
            ErrorTracking.RecordException(
                "MergeEventTooltipHasNoChain", $"No chain was found for cell {content} at {position}");
        }
    });
}

/// <summary>Shows the selected piece. If no piece is selected, a tooltip explains how to select one.</summary>
public sealed class MergeGameInfoPanelView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Image preview = null!;
    [Wired] private readonly Text pieceName = null!;
    [Wired] private readonly Node helpButton = null!, emptyInfo = null!;
    [Wired] private readonly TextTooltip infoTooltip = null!;

    [Inject] private readonly IMergeBoardModelDataProvider board = null!;
    [Inject] private readonly IMergeEventSpriteResolver sprites = null!;
    [Inject] private readonly IMergeablesConfigDataProvider mergeables = null!;
    [Inject] private readonly IMergeLocalizationProvider texts = null!;

    protected override void OnStart() =>
        infoTooltip.SetParam(texts.GetLocalizedText(MergeLocalizationProvider.EntryType.ToolTip_EmptyInfo));

    [Inject]
    private void Listen(MergeBoardSelectionUpdatedSignal selected) => Subscribe(selected, position =>
    {
        // A missing cell, an empty cell and a placeholder all become null here, so the null checks
        // below treat them alike as "no piece selected".
        var cell = board.GetCellAtPosition(position) is { IsPlaceholder: false, IsEmpty: false } found ? found : null;
        preview.Node.SetActive(cell is not null);
        helpButton.SetActive(cell is not null);
        emptyInfo.SetActive(cell is null);
        pieceName.Text = cell is null ? "" : mergeables.GetMergeableConfigById(cell.Content!)?.Name ?? "";
        if (cell is not null)
            preview.Sprite = sprites.GetMergeableSprite(cell.Content!);
    });
}
