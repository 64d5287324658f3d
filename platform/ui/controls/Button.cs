namespace Tessary.Platform.Ui.Controls;

/// <summary>A control that the user can click.</summary>
public class Button : Selectable, IPointerClickHandler
{
    /// <summary>Raised when the button is clicked, after <see cref="OnClick"/> was called.</summary>
    public event Action? Clicked;

    /// <summary>
    /// The method that a template sets with <c>on-click</c>. <see cref="RemoveAllListeners"/> does not remove it.
    /// </summary>
    public Action? OnClick { get; set; }

    /// <summary>
    /// Any value that identifies what a click does. After a change of this value, the button ignores clicks for a moment, so that
    /// a click meant for the old action does not trigger the new one.
    /// </summary>
    public object? Meaning { get; set; }

    /// <summary>
    /// The number of clicks so far. Shows that the button was clicked even if other code has removed all listeners.
    /// </summary>
    public int ClickCount { get; private set; }

    /// <summary>
    /// Does the same as a click of the user, even if the button is not interactable. If a listener throws an exception, the next
    /// listeners are still called.
    /// </summary>
    public void Click()
    {
        ClickCount++;
        foreach (var listener in Delegate.EnumerateInvocationList(OnClick + Clicked))
        {
            try
            {
                listener();
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"A listener of {this}");
            }
        }
    }

    /// <summary>Removes all listeners of <see cref="Clicked"/>.</summary>
    public void RemoveAllListeners() => Clicked = null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            Click();
    }
}
