namespace Tessary.Platform.Ui.Controls;

/// <summary>The state of a control, which decides how the control looks.</summary>
public enum ControlState
{
    Normal,
    Hovered,
    Pressed,
    Disabled,
}
