using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Rewards.Kits;

namespace Tessary.Client.Game.Inventory.Window;

public sealed record DisenchantConfirmationPopupParam(IInventoryItem Item, Action? DisenchantConfirmAction);

/// <summary>Asks the player for confirmation before a valuable item is turned into spell fragments.</summary>
public sealed class DisenchantConfirmationPopupMediator : AbstractContent<DisenchantConfirmationPopupParam>, IItemHandler
{
    [Wired] private readonly Image itemIcon = null!, itemRarity = null!;
    [Wired] private readonly Text spellFragmentAmount = null!;
    [Wired] private readonly Node bonusArrow = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISpellSpriteResolver spellSprites = null!;
    [Inject] private readonly IItemSpriteResolver itemSprites = null!;
    [Inject] private readonly ICityEntityTemplateResolver buildingPictures = null!;
    [Inject] private readonly IRewardSelectionKitSpriteResolver kitSprites = null!;

    private Action? confirmAction;

    public void HandleSpell(ISpellItem item) => itemIcon.Sprite = spellSprites.GetSpriteForSpell(item.Spell);

    public void HandleInstantItem(IInstantItem item) => itemIcon.Sprite = itemSprites.GetInstantItemIcon(item);

    public void HandleBuildingItem(ICityEntityItem item) =>
        itemIcon.Sprite = buildingPictures.GetStaticImageForCityEntity(item.CityEntityConfig);

    public void HandleRewardSelectionKitItem(IRewardSelectionKitItem item) =>
        itemIcon.Sprite = kitSprites.GetSpriteForKit(item.ItemConfig);

    protected override void UpdateUIWithData(DisenchantConfirmationPopupParam data)
    {
        confirmAction = data.DisenchantConfirmAction;
        bonusArrow.SetActive(crafting.HasSpellFragmentBonus());
        spellFragmentAmount.Text = ((float)crafting.GetSpellFragmentValue(data.Item)).AsSignedAmount();
        itemRarity.Sprite = settings.GetRarityDefinition(data.Item.Rarity)?.Banner;
        data.Item.ApplyOn(this);
    }

    [Callable]
    private void Accept()
    {
        confirmAction?.Invoke();
        Close();
    }
}
