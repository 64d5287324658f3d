namespace Tessary.Client.Game.Events.Tiles;

public enum TileEventHighlightState
{
    None,

    /// <summary>
    /// The dragged tool reaches the cell but would not clear it, for example because the cell is already clear.
    /// </summary>
    Light,

    /// <summary>The cell would be cleared if the player dropped the tool now.</summary>
    Full,
}

/// <summary>What the player is doing on the board at the moment. This is not sent to the server.</summary>
public interface ITileEventViewDataProvider
{
    /// <summary>The tool that the player is dragging.</summary>
    ITileEventTool? CurrentTool { get; }

    /// <summary>The cell below the dragged tool.</summary>
    ITileEventCell? CurrentCell { get; }

    /// <summary>Whether the board is scrolling, or is expected to scroll after the player's last use of a tool.</summary>
    bool IsScrollAnimationPending { get; }

    bool IsToolUsagePending { get; }

    TileEventHighlightState GetHighlightStateForCell(ITileEventCell cell);
}

public interface ITileEventViewManipulator
{
    void SetCurrentTool(ITileEventTool? tool);

    void SetHighlightState(ITileEventTool? tool, ITileEventCell? cell);

    void ClearHighlightState();

    /// <summary>Fires <see cref="TileEventScrollAnimationFinishedSignal"/> if <paramref name="isPending"/> is false.</summary>
    void SetScrollAnimationPending(bool isPending);

    void SetToolUsagePending(bool isPending);
}

public sealed class TileEventViewModel(
    TileEventToolSelectionChangedSignal.Trigger selectionChanged, TileEventViewCellsUpdatedSignal.Trigger highlightsChanged,
    TileEventScrollAnimationFinishedSignal.Trigger scrollFinished)
    : InvalidatableModel, ITileEventViewDataProvider, ITileEventViewManipulator
{
    private readonly Dictionary<ITileEventCell, TileEventHighlightState> highlightStates = [];

    public ITileEventTool? CurrentTool { get; private set; }

    public ITileEventCell? CurrentCell { get; private set; }

    public bool IsScrollAnimationPending { get; private set; }

    public bool IsToolUsagePending { get; private set; }

    public TileEventHighlightState GetHighlightStateForCell(ITileEventCell cell) => highlightStates.GetValueOrDefault(cell);

    public void SetCurrentTool(ITileEventTool? tool)
    {
        if (CurrentTool == tool)
            return;
        CurrentTool = tool;
        selectionChanged.Fire();
    }

    public void SetHighlightState(ITileEventTool? tool, ITileEventCell? cell)
    {
        CurrentCell = cell;
        highlightStates.Clear();
        foreach (var reached in tool?.GetPotentiallyAffectedCells(cell) ?? [])
            highlightStates[reached] = TileEventHighlightState.Light;
        foreach (var affected in tool?.GetAffectedCells(cell) ?? [])
            highlightStates[affected] = TileEventHighlightState.Full;
        highlightsChanged.Fire();
    }

    public void ClearHighlightState()
    {
        highlightStates.Clear();
        highlightsChanged.Fire();
    }

    public void SetScrollAnimationPending(bool isPending)
    {
        IsScrollAnimationPending = isPending;
        if (!isPending)
            scrollFinished.Fire();
    }

    public void SetToolUsagePending(bool isPending) => IsToolUsagePending = isPending;

    public override void Invalidate()
    {
        highlightStates.Clear();
        CurrentTool = null;
        CurrentCell = null;
        IsScrollAnimationPending = false;
        IsToolUsagePending = false;
    }
}
