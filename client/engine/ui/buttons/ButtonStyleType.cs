namespace Tessary.Client.Engine.Ui.Buttons;

public enum ButtonStyleType
{
    Blue,
    Green,
    Orange,
    Red,
    Brown,
    Purple,
}
