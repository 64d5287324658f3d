namespace Tessary.Client.Engine.Ui.Masks;

/// <summary>
/// Allows clicks only in one rectangle of the screen. Use <see cref="ClickedInArea"/> as a
/// <see cref="GraphicRaycaster.Filter"/>.
/// </summary>
public sealed class MaskedGraphicRaycaster
{
    /// <summary>
    /// Returns the clickable rectangle, in screen pixels. Called for every touch. If null, nothing can be clicked.
    /// </summary>
    public Func<Rect>? ClickableRectGetter { get; set; }

    public bool ClickedInArea(Vector2 position)
    {
        try
        {
            return ClickableRectGetter?.Invoke().Contains(position) ?? false;
        }
        catch (Exception exception)
        {
            Log.Error($"Exception when invoking ClickableRectGetter: {exception}");
            ClickableRectGetter = null;
            return false;
        }
    }
}
