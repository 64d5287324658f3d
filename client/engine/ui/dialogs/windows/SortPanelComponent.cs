namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The panel on a window's frame with which the player sorts the list in the window.</summary>
public abstract class SortPanelComponent : Component
{
    public event Action? OnSortPanelUpdated;

    protected void NotifySortChanged() => OnSortPanelUpdated?.Invoke();
}
