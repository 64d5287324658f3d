namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A picture button with an overlay that marks it as the chosen one.</summary>
public sealed class ActiveOverlayButton : Component
{
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Node overlay = null!;

    /// <summary>Without an action the button keeps its handlers.</summary>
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
