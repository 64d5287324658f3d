namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A button with a picture, and an overlay that marks the chosen button.</summary>
public sealed class ActiveOverlayButton : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node overlay = null!;

    /// <summary>The action replaces the button's earlier handlers. If the action is null, the handlers stay.</summary>
    public void Setup(Sprite? buttonSprite, Action? onClick, bool isOverlayActive)
    {
        (button.TargetGraphic as Image)?.Sprite = buttonSprite;
        overlay.SetActive(isOverlayActive);
        if (onClick is null)
            return;
        button.RemoveAllListeners();
        button.Clicked += onClick;
    }
}
