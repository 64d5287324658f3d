namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Highlights the cells that a tool can reach while the player drags the tool over the board.</summary>
public sealed class TileEventViewController(ITileEventViewManipulator manipulator, ITileEventViewDataProvider view)
{
    public void ChangeSelectedTool(ITileEventTool tool) => manipulator.SetCurrentTool(tool);

    public void ResetSelectedTool(ITileEventTool tool)
    {
        if (tool != view.CurrentTool)
            return;
        manipulator.SetCurrentTool(null);
        manipulator.ClearHighlightState();
    }

    public void ChangeTargetCell(ITileEventCell cell) => manipulator.SetHighlightState(view.CurrentTool, cell);

    /// <summary>Removes the highlights, unless the tool is already over another cell.</summary>
    public void LeaveHighlightCell(ITileEventCell cell)
    {
        if (cell == view.CurrentCell)
            manipulator.SetHighlightState(view.CurrentTool, null);
    }

    public void SetScrollAnimationPending(bool isPending) => manipulator.SetScrollAnimationPending(isPending);

    public void SetToolUsagePending(bool isPending) => manipulator.SetToolUsagePending(isPending);
}
