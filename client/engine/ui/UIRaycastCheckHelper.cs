namespace Tessary.Client.Engine.Ui;

public static class UIRaycastCheckHelper
{
    /// <summary>Whether a click on the button's centre would reach the button and have an effect.</summary>
    public static bool IsButtonInteractableAndOnTop(Button? button) =>
        button is { IsActiveAndEnabled: true, IsInteractable: true } && IsCloseButtonOnTop(button);

    /// <summary>Whether nothing covers the button's centre.</summary>
    public static bool IsCloseButtonOnTop(Button button) => button.Node.GetInParents<Canvas>() is { } canvas
        && button.Stage.Get<EventSystem>().Raycast(canvas.WorldToScreen(button.Node.WorldRect.Center)) is { } hit
        && hit.IsInside(button.Node);
}
