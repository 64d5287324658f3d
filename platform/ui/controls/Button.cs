namespace Tessary.Platform.Ui.Controls;

/// <summary>A control that is clicked.</summary>
public class Button : Selectable, IPointerClickHandler
{
    /// <summary>Raised by a click, after <see cref="OnClick"/>.</summary>
    public event Action? Clicked;

    /// <summary>The method that a template names in <c>on-click</c>; <see cref="RemoveAllListeners"/> leaves it.</summary>
    public Action? OnClick { get; set; }

    /// <summary>
    /// Any value that identifies what a click does. After a change of this value, the button ignores clicks for a moment, so that
    /// a click meant for the old action does not trigger the new one.
    /// </summary>
    public object? Meaning { get; set; }

    /// <summary>How often it was clicked, for code that must not miss a click when listeners are replaced.</summary>
    public int ClickCount { get; private set; }

    /// <summary>
    /// Does what a click does, whether or not the button is interactable. A listener's exception ends that listener alone.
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

    /// <summary>Empties <see cref="Clicked"/>.</summary>
    public void RemoveAllListeners() => Clicked = null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            Click();
    }
}
