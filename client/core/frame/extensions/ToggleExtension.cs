namespace Tessary.Client.Core.Frame.Extensions;

public static class ToggleExtension
{
    /// <summary>
    /// Sets the toggle to the current state. When the toggle changes later, calls <paramref name="onChange"/> if the current
    /// state differs from the toggle.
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
