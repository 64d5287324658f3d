using System.Globalization;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Shows the number of units in a squad as a fraction of the largest possible number, from 0 to 1.</summary>
public sealed class HealthBarView : Component
{
    [Wired] private readonly Slider slider = null!;
    [Wired] private readonly Text amountText = null!;

    public void SetValue(float amount)
    {
        slider.Value = amount;
        amountText.Text = (amount > 0 ? Math.Max(0.1, Math.Round(amount, 1)) : 0).ToString(CultureInfo.CurrentCulture);
    }
}
