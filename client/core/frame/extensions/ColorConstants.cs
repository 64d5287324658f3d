/*
 * Names the alpha values for graphics, from 0 for transparent to 1 for opaque.
 */
namespace Tessary.Client.Core.Frame.Extensions;

public static class ColorConstants
{
    public const float VISIBLE_ALPHA = 1;
    public const float HIDDEN_ALPHA = 0;
    public const float SELECTED_BUILDING_MOVING_ALPHA = 0.7f;
    public const float HOVERED_BUILDING_MOVING_ALPHA = 0.3f;
    public const float EXPANSION_BUILDING_ALPHA = 0.5f;

    public static readonly Color SELECTOR_VISIBLE_COLOR = Color.White;
    /// <summary>
    /// Differs from the visible colour in alpha alone, so a fade between them stays white.
    /// </summary>
    public static readonly Color SELECTOR_INVISIBLE_COLOR = Color.White.WithAlpha(HIDDEN_ALPHA);

    public static float GetVisibilityValue(bool isVisible) => isVisible ? VISIBLE_ALPHA : HIDDEN_ALPHA;
}
