using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Buildings.Population;

/// <summary>Shows one level of the culture bonus. Only the current level is in colour.</summary>
public sealed class CultureBonusSlotContainer : Component
{
    [Wired] private readonly DesaturateShaderGroup image = null!;
    [Wired] private readonly Text valueText = null!;
    [Wired] private readonly Node shine = null!;
    [Wired] private readonly Color activeColor, inactiveColor;

    public void Setup(int percentage, bool isActive)
    {
        shine.SetActive(isActive);
        image.Desaturate(!isActive);
        valueText.Text = percentage.AsPercentageAmount();
        valueText.Color = isActive ? activeColor : inactiveColor;
    }
}
