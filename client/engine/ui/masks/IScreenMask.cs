namespace Tessary.Client.Engine.Ui.Masks;

/// <summary>Darkens the screen around one thing, and keeps clicks from all else. The two are independent of each other.</summary>
public interface IScreenMask
{
    Sprite CircleTexture { get; }

    Sprite RoundedRectangleTexture { get; }

    /// <summary>The hole follows the graphic. Without a texture it has an image's own shape, or else is a rectangle.</summary>
    void ShowMask(Graphic? graphicToMask, Sprite? maskTexture, float delayToShow = 0);

    /// <summary>The hole follows a rectangle in screen pixels from the bottom left.</summary>
    void ShowMask(Func<Rect> screenRectGetter, Sprite? maskTexture, float delayToShow = 0);

    /// <summary>Every click lands on the mask, except on canvases that come later and lie above it.</summary>
    void BlockAllInput();

    /// <summary>Of the present UI, only the graphic's rectangle takes clicks. Clicks beside it reach the map.</summary>
    void RestrictInput(Graphic graphic);

    /// <summary>Of the present UI, only that rectangle of that canvas takes clicks; without a canvas, nothing does.</summary>
    void RestrictInput(Func<Rect> screenRectGetter, Canvas? canvasToMask);

    void ClearInputRestrictions();

    void ToggleFullScreenRaycastTarget(bool enabled);

    /// <summary>Also calls off a delayed show; restrictions stay.</summary>
    void HideMask();

    /// <summary>Hides it and ends all restrictions.</summary>
    void Disable();

    /// <summary>Extends a running restriction to the canvases that came since.</summary>
    void UpdateInputRestriction();
}
