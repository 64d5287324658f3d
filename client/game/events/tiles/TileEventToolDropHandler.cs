/*
 * Connects a cell of the board to the tool dragged over it. The drop handler turns pointer events
 * into commands: entering and leaving a cell change the highlights, and a drop uses the tool. The
 * highlight handler doesn't see the pointer; it waits for the signal that the cells were updated
 * and asks the view for its own cell's state. Both do nothing until Setup has given them a cell.
 */
namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Lets the player drop a tool on a cell.</summary>
public sealed class TileEventToolDropHandler : Component, IDropHandler, IPointerEnterHandler, IPointerExitHandler
{
    [Inject] private readonly ITileEventViewDataProvider view = null!;
    [Inject] private readonly UseTileEventToolCommand useTool = null!;
    [Inject] private readonly ChangeHighlightCellCommand highlight = null!;
    [Inject] private readonly LeaveHighlightCellCommand leave = null!;

    private ITileEventCell? tileEventCell;

    public void Setup(ITileEventCell cell) => tileEventCell = cell;

    public void OnDrop(PointerEvent pointer)
    {
        // Requires a selected tool that accepts this cell, and no use that is still pending, so a
        // quick second drop can't use another tool.
        if (tileEventCell is { } cell && view is { IsToolUsagePending: false, CurrentTool: { } tool } && tool.CanPlace(cell))
            useTool.Execute(tool.Id, cell.PosX, cell.PosY);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        // Plain hovering without a drag must not change the highlights.
        if (pointer.IsDragging && tileEventCell is not null)
            highlight.Execute(tileEventCell);
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        if (pointer.IsDragging && tileEventCell is not null)
            leave.Execute(tileEventCell);
    }
}

/// <summary>Highlights a cell within the dragged tool's reach. Meanwhile, the usual mark of clearable cells is hidden.</summary>
public sealed class TileEventToolHighlightHandler : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly CanvasGroup highlightCanvasGroup = null!, clearableCanvasGroup = null!;
    [Wired] private readonly float lightOpacity = 0.4f, fullOpacity = 1;

    [Inject] private readonly ITileEventViewDataProvider view = null!;

    private ITileEventCell? tileEventCell;
    /// <summary>
    /// Starts as None, so the scene must start with the highlight invisible and the clearable mark
    /// visible.
    /// </summary>
    private TileEventHighlightState shown;
    private Tween? highlightSequence;

    public void Setup(ITileEventCell cell) => tileEventCell = cell;

    [Inject]
    private void Listen(TileEventViewCellsUpdatedSignal updated) => Subscribe(updated, OnTileEventViewCellsUpdated);

    private void OnTileEventViewCellsUpdated()
    {
        // The signal reaches each cell's handler, but only cells whose state differs from the one
        // shown start a fade.
        if (tileEventCell is null || view.GetHighlightStateForCell(tileEventCell) is var state && state == shown)
            return;
        shown = state;
        // Jumps to the end of the previous fade, so that two tweens don't change the same opacity
        // at once.
        highlightSequence?.Complete();
        var opacity = state switch
        {
            TileEventHighlightState.Full => fullOpacity,
            TileEventHighlightState.Light => lightOpacity,
            _ => 0,
        };
        // Both fades run together. For Light, the highlight goes to 0.4 by default while the
        // clearable mark goes to 0.
        highlightSequence = new Sequence()
            .Append(highlightCanvasGroup.TweenAlpha(opacity, TileEventToolConstants.FADE_DURATION))
            .Join(clearableCanvasGroup.TweenAlpha(
                state == TileEventHighlightState.None ? 1 : 0, TileEventToolConstants.FADE_DURATION)).For(this);
    }
}
