namespace Tessary.Client.Core.Frame.Extensions;

public static class ToggleExtension
{
    /// <summary>Shows the model's state, and from then on reports only changes that the model does not reflect yet.</summary>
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
