using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Buildings.Windows;

public static class ValueColors
{
    /// <summary>The colour of a plain value, or of one that a boost or an upgrade raises.</summary>
    public static Color GetValueColor(this ISettings settings, bool isRaised) =>
        settings.GetFontColors() is { } colors ? isRaised ? colors.Boosted : colors.Dark : default;
}
