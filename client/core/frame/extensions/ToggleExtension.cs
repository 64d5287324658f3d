namespace Tessary.Client.Core.Frame.Extensions;

public static class ToggleExtension
{
    /// <summary>
    /// Sets the toggle to the result of <paramref name="currentState"/>. When the toggle changes later, calls
    /// <paramref name="onChange"/>, unless <paramref name="currentState"/> already returns the new value.
    /// </summary>
    public static void InitializeWithListener(this Toggle toggle, Func<bool> currentState, Action<bool> onChange)
    {
        toggle.IsOn = currentState();
        toggle.ValueChanged += isOn =>
        {
            if (isOn != currentState())
                onChange(isOn);
        };
    }
}
