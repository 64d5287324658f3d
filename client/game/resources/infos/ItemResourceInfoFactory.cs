/*
 * Builds the row for an inventory item from its small icon, its name and the text that the caller
 * supplies. Create also attaches the tooltip and asks BonusText for the label over the icon, which
 * is worked out from the item's effect and level.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>
/// Creates the <see cref="IResourceInfo"/> for an inventory item. The item's bonus is shown over the icon, and the description in
/// a tooltip.
/// </summary>
public sealed class ItemResourceInfoFactory(
    IItemSpriteResolver sprites,
    ISettings settings,
    IEffectConfigModelDataProvider effectConfigs,
    IBonusValueCalculationProvider calculations,
    IBonusValueFormattingProvider formats)
{
    public IResourceInfo Create(IItemConfig item, int amount, string text, Color color)
    {
        var row = new ResourceInfo(sprites.GetSmallSpriteForItemConfig(item), item.Name, text, color, amount: amount);
        row.SetTooltip(DialogConstants.TextWithTitleTooltip, new TextWithTitleTooltipParams(item.Name, "\n" + item.Description));
        // The label takes the colour of the item's rarity, or the row's text colour if the rarity
        // has no definition.
        row.SetSpriteText(BonusText(item), settings.GetRarityDefinition(item.Rarity)?.ShopResourceInfoColor ?? color);
        return row;
    }

    private string? BonusText(IItemConfig item)
    {
        // An item whose effect is unknown or has no display data gets no label, because the
        // calculator and the format both come from that data.
        if (effectConfigs.GetEffectConfigById(item.EffectConfigId) is not { EffectMetaData: { } display } effect)
            return null;
        var value = calculations.Calculate(display.Calculator, effect, item.Level, isUpgrade: false, stageLevel: 0);
        return formats.Format(display.Format, value, null, null);
    }
}
