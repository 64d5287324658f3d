using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryCityEntityItemInfoMediator : InventoryItemInfoMediator<ICityEntityItem>
{
    [Wired] private readonly Image building = null!, chapter = null!;
    [Wired] private readonly Text constructionTime = null!;
    [Wired] private readonly Button evolvingBuildingOverviewButton = null!;
    [Wired] private readonly InventoryCityEntityLevelComponent levelComponent = null!;
    [Wired] private readonly InventoryCityEntityStageComponent stageComponent = null!;
    [Wired] private readonly SetViews allSetViews = null!;
    [Wired] private readonly ResourceSlotMediator requirements = null!, benefits = null!;
    [Wired] private readonly InventoryCityEntityExpiringView inventoryCityEntityExpiringView = null!;

    [Inject] private readonly ICityEntityRequirementsDataProvider needs = null!;
    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider chapterSprites = null!;
    [Inject] private readonly IEvolvingBuildingsSpriteResolver evolvingSprites = null!;
    [Inject] private readonly IResourceInfoDataProvider infos = null!;
    [Inject] private readonly IResourceInfoFactory infoFactory = null!;
    [Inject] private readonly OpenEvolvingBuildingStageOverviewForConfig openStages = null!;
    [Inject] private readonly CloseDialogTypeCommand closeDialogType = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;

    protected override ICityEntityItem? GetItemById(int id) => Inventory.GetCityEntityItem(id);

    protected override void UpdateView(ICityEntityItem item)
    {
        var config = item.CityEntityConfig;
        inventoryCityEntityExpiringView.InitWithEntity(config);
        UseButton.SetButtonActive(IsPlaceableFromInventory(config.Requirements));
        building.Sprite = CityPictures.ForCity(pictures.GetStaticImageForCityEntity(config));
        chapter.Sprite = chapterSprites.GetSmallSpriteForSection(item.ChapterIndex);
        chapter.Node.SetActive(chapter.Sprite is not null);
        ItemName.Text = config.Name;
        Amount.Text = item.Amount.AsTimesAmount();
        Description.Text = config.Description;
        constructionTime.Text = this._(
            "INVENTORY|It takes %s to build.", TimeFormatting.GetRunningTimeDisplay(config.ConstructionTime));
        constructionTime.Node.SetActive(config.ConstructionTime > 0);
        allSetViews.SetupViews(config);
        levelComponent.Setup(config);
        stageComponent.Setup(
            config.IsEvolving ? evolvingSprites.GetEvolvingItemSprite(config) : null,
            config.IsEvolving ? config.EvolveStage : null);
        evolvingBuildingOverviewButton.Node.SetActive(config.IsEvolving);
        evolvingBuildingOverviewButton.RemoveAllListeners();
        evolvingBuildingOverviewButton.Clicked += () => openStages.Execute(config);
        requirements.UpdateResourceSlots(infos.GetInventoryRequirements(config), shouldHideIfNoneActive: true);
        benefits.UpdateResourceSlots(
            infoFactory.CreateResourceInfosForBenefit(config, resolveRandomProductions: false), shouldHideIfNoneActive: true);
    }

    protected override void OnUseButtonClick()
    {
        if (GetCurrentItem() is not { } item)
            return;
        closeDialogType.Execute(DialogConstants.Inventory);
        Close();
        changeMode.Fire(CityActionState.PLACE_ITEM, item.CityEntityConfig);
    }

    private bool IsPlaceableFromInventory(ICityEntityRequirements requirements) =>
        needs.HasEnoughCulture(requirements) && needs.HasEnoughPopulation(requirements)
        && needs.HasEnoughPrestige(requirements) && needs.HasEnoughOfProvisionResources(requirements)
        && needs.HasEnoughWorkers(requirements);
}
