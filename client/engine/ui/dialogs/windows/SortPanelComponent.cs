namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The base of the panel on a window's frame by which the player sorts its list.</summary>
public abstract class SortPanelComponent : Component
{
    public event Action? OnSortPanelUpdated;

    protected void NotifySortChanged() => OnSortPanelUpdated?.Invoke();
}
