namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>Describes what a button shows, and what happens when it is clicked.</summary>
public interface IButtonBehaviour
{
    ButtonStyleType GetStyle();

    string GetText();

    bool GetEnabled();

    Sprite? GetIcon();

    void OnClick();
}
