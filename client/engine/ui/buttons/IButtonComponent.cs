namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A coloured button with a text and perhaps an icon.</summary>
public interface IButtonComponent : ISimpleButtonComponent
{
    void SetStyle(ButtonStyleType styleType);

    void SetText(string? text);

    void SetButtonBehaviour(IButtonBehaviour behaviour);

    void SetIcon(Sprite? icon);
}
