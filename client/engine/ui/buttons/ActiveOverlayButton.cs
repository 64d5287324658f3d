namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A button for one of several options. Its overlay shows that the option is selected.</summary>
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
