/*
 * Fills one cell of a DividedTooltipInfoRow, which instantiates the element from a template and
 * then calls Setup once with the info to show.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class DividedTooltipInfoRowElement : Component
{
    [Wired] private readonly Image image = null!;
    [Wired] private readonly Text infoText = null!, spriteText = null!, chanceText = null!;
    [Wired] private readonly Text? itemName;

    public void Setup(IResourceInfo info)
    {
        image.Sprite = info.Sprite;
        infoText.Text = info.InfoText;
        spriteText.ShowSpriteText(info);
        itemName?.Text = info.Name ?? "";
        // A default colour means that the info sets none, so the label keeps the colour it has.
        if (info.TextColor != default)
            itemName?.Color = info.TextColor;
        chanceText.Node.SetActive(info is IResourceChanceInfo);
        // Null for an info without a chance; the label is hidden in that case.
        chanceText.Text = (info as IResourceChanceInfo)?.GetProbability().AsPercentageAmount();
    }
}
