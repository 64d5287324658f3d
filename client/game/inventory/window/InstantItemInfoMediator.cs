using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InstantItemInfoMediator : InventoryItemInfoMediator<IInstantItem>
{
    private static readonly AnimatorKey InstantUse = "InstantUse";

    [Wired] private readonly Image itemIcon = null!, iconBackground = null!, headlineBackground = null!, background = null!;
    [Wired] private readonly Text subtitle = null!, notUsableText = null!, knowledgePointValue = null!;
    [Wired] private readonly Node knowledgePointInfo = null!;
    [Wired] private readonly Animator useAnimation = null!;
    [Wired] private readonly ResourceItemBenefitMediator resourceItemBenefitMediator = null!;
    [Wired] private readonly UnitItemBenefitMediator unitItemBenefitMediator = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IItemSpriteResolver sprites = null!;
    [Inject] private readonly IInstantItemDataProvider instantItems = null!;
    [Inject] private readonly IExpansionModelDataProvider expansions = null!;
    [Inject] private readonly IStoragePopupHandler storage = null!;
    [Inject] private readonly UseInstantItemCommand useInstantItem = null!;
    [Inject] private readonly BuyExpansionCommand buyExpansion = null!;
    [Inject] private readonly CloseAllDialogsCommand closeAllDialogs = null!;
    [Inject] private readonly CityChangeModeSignalExpansion.Trigger changeToExpansionMode = null!;

    protected override IInstantItem? GetItemById(int id) => Inventory.GetInstantItem(id);

    protected override void UpdateView(IInstantItem item)
    {
        itemIcon.Sprite = sprites.GetInstantItemIcon(item);
        if (settings.GetRarityDefinition(item.Rarity) is { } rarity)
        {
            subtitle.Text = item.GetSubtitle(rarity);
            subtitle.Color = rarity.FontColor;
            background.Sprite = rarity.Banner;
            headlineBackground.Color = rarity.BannerColor;
            iconBackground.Color = rarity.CircleColor;
        }

        ItemName.Text = item.ItemConfig.Name;
        Amount.Text = item.Amount.AsTimesAmount();
        Description.Text = item.ItemConfig.Description;
        UseButton.Node.SetActive(item.IsUsableFromInventory);
        UseButton.SetButtonActive(
            item.IsUsableFromInventory
            && (item is not IExpansionItem || expansions.ItemExpansionConfig is { MaximumAmount: > 0 }));
        ShowDetails(item);
    }

    protected override void OnUseButtonClick()
    {
        if (GetCurrentItem() is not { } item)
            return;
        switch (item)
        {
            case IExpansionItem when expansions.ItemExpansionConfig is { } expansion:
                changeToExpansionMode.Fire(
                    CityActionState.EXPANSION, expansion, plot => buyExpansion.Execute(plot, expansion, true));
                closeAllDialogs.Execute();
                break;
            case IUnitItem:
                UseInstantItem(item);
                break;
            case IResourceItem share:
                storage.Collect(instantItems.GetResourceItemResourceCollection(share), () => UseInstantItem(item));
                break;
            default:
                ErrorTracking.RecordException(
                    "InvalidItemUsed", $"The used item was not implemented. {item.InstantItemType}");
                break;
        }
    }

    [Inject]
    private void Listen(InventoryUpdatedSignal updated) => Subscribe(updated, ShowCurrentItem);

    private void ShowDetails(IInstantItem item)
    {
        notUsableText.Text = item.NotUsableFromInventoryText;
        notUsableText.Node.SetActive(!item.IsUsableFromInventory && item is not IKnowledgePointItem);
        knowledgePointInfo.SetActive(item is IKnowledgePointItem);
        knowledgePointValue.Text = (item as IKnowledgePointItem)?.KnowledgePoints.ToString() ?? "";
        resourceItemBenefitMediator.Node.SetActive(item is IResourceItem);
        unitItemBenefitMediator.Node.SetActive(item is IUnitItem);
        if (item is IResourceItem share)
            resourceItemBenefitMediator.UpdateBenefits(share);
        if (item is IUnitItem units)
            unitItemBenefitMediator.UpdateBenefits(units);
    }

    private void UseInstantItem(IInstantItem item)
    {
        if (item.Amount > 1)
            useAnimation.Play(InstantUse);
        else
            Close();
        useInstantItem.Execute(item);
    }
}
