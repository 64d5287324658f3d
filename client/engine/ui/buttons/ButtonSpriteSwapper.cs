namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>Shows one of two sprites, depending on whether a button can be used.</summary>
public sealed class ButtonSpriteSwapper : Component
{
    [Wired] private readonly Image targetImage = null!;
    [Wired] private readonly Sprite activeSprite = null!, inactiveSprite = null!;

    public void UpdateSprite(Button button) => targetImage.Sprite = button.Interactable ? activeSprite : inactiveSprite;
}
