namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>What a button shows and does, in one object.</summary>
public interface IButtonBehaviour
{
    ButtonStyleType GetStyle();

    string GetText();

    bool GetEnabled();

    Sprite? GetIcon();

    void OnClick();
}
