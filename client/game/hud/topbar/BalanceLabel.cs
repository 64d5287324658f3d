using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Game.Hud.TopBar;

public static class BalanceLabel
{
    /// <summary>Shows an amount that can be negative, in colours that suit a dark background.</summary>
    public static void ShowBalance(this AnimatedNumber number, int amount, bool animate, FontColors colors)
    {
        number.Color = amount < 0 ? colors.BrightNegative : colors.White;
        if (animate)
            number.Set(amount);
        else
            number.SetImmediately(amount);
    }
}
