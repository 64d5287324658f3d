namespace Tessary.Client.Engine.Ui.Buttons;

public enum ButtonSizeType
{
    Normal,
    Small,
    Mini,
}
