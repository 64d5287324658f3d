using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryRewardSelectionKitView : AbstractInventoryItemSlotView
{
    [Wired] private readonly Image background = null!, kitIcon = null!, chapter = null!;
    [Wired] private readonly Text kitName = null!;

    [Inject] private readonly IRewardSelectionKitSpriteResolver sprites = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider chapterSprites = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override Sprite? DisenchantIcon => kitIcon.Sprite;

    protected override void Show(IInventoryItem item)
    {
        var kit = (IRewardSelectionKitItem)item;
        background.Sprite = settings.GetRarityDefinition(kit.Rarity)?.CraftingSlotCard;
        kitName.Text = kit.ItemConfig.Name;
        kitIcon.Sprite = sprites.GetSpriteForKit(kit.ItemConfig);
        chapter.Sprite = chapterSprites.GetSmallSpriteForSection(kit.ChapterIndex);
        chapter.Node.SetActive(chapter.Sprite is not null);
    }
}
