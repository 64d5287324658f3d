/*
 * Shows one trophy with its picture, amount and tooltip. TrophyPanelView calls all three setters
 * right after it creates the view.
 */
using System.Globalization;

namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed class TrophyView : Component
{
    [Wired] private readonly Image trophyImage = null!;
    [Wired] private readonly Text amountText = null!;
    [Wired] private readonly TrophyTooltip trophyTooltip = null!;

    public void SetSprite(Sprite? sprite) => trophyImage.Sprite = sprite;

    /// <summary>
    /// Formats for the player's culture, which can affect the negative sign but adds no group
    /// separators.
    /// </summary>
    public void SetAmount(int amount) => amountText.Text = amount.ToString(CultureInfo.CurrentCulture);

    public void SetupTooltip(TrophyTooltipParams parameter) => trophyTooltip.SetParam(parameter);
}
