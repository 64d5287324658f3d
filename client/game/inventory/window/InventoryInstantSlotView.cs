using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryInstantSlotView : AbstractInventoryItemSlotView
{
    [Wired] private readonly Image rarityBanner = null!, itemIcon = null!;
    [Wired] private readonly Text benefit = null!;

    [Inject] private readonly IItemSpriteResolver sprites = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? DisenchantIcon => itemIcon.Sprite;

    protected override void Show(IInventoryItem item)
    {
        var instant = (IInstantItem)item;
        rarityBanner.Sprite = settings.GetRarityDefinition(instant.Rarity)?.Banner;
        itemIcon.Sprite = sprites.GetInstantItemIcon(instant);
        benefit.Text = instant.FormattedBenefit();
        rarityBanner.Node.SetActive(benefit.Text != "");
    }
}
