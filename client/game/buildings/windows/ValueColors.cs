using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Buildings.Windows;

public static class ValueColors
{
    /// <summary>Returns a special colour for values that a boost or an upgrade has raised.</summary>
    public static Color GetValueColor(this ISettings settings, bool isRaised) =>
        settings.GetFontColors() is { } colors ? isRaised ? colors.Boosted : colors.Dark : default;
}
