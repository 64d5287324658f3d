/*
 * Writes the name of a boost source and its percentage, such as "20%" for 20, into two texts.
 */
namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicBoostTooltipRowView : Component
{
    [Wired] private readonly Text boostNameText = null!, boostPercentageText = null!;

    public void Show(string name, int percentage) => (boostNameText.Text, boostPercentageText.Text) = (name, $"{percentage}%");
}
