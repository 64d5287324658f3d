/*
 * Wraps an input field and its placeholder, and signals search changes through an event without
 * arguments, so subscribers read SearchString themselves.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>The search field on a window's frame.</summary>
public abstract class AbstractSearchFieldComponent : Component
{
    [Wired] private readonly Text placeholder = null!;

    public event Action? OnSearchUpdated;

    public string SearchString => SearchField.Text;

    [Wired]
    protected InputField SearchField { get; private set; } = null!;

    public void SetPlaceholder(string text) => placeholder.Text = text;

    public void ClearSearchString() => SearchField.Text = "";

    /// <summary>
    /// Derived classes have to call this, since nothing in this class listens to the input field.
    /// </summary>
    protected void NotifySearchChanged() => OnSearchUpdated?.Invoke();
}
