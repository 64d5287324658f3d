namespace Tessary.Client.Engine.Ui.Masks;

/// <summary>
/// A ray caster's <see cref="GraphicRaycaster.Filter"/> that allows one screen rectangle, or without one nothing.
/// </summary>
public sealed class MaskedGraphicRaycaster
{
    /// <summary>Asked anew for every touch.</summary>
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
