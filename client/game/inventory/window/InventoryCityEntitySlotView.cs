using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Inventory.Window;

public sealed class InventoryCityEntitySlotView : AbstractInventoryItemSlotView
{
    private static readonly AnimatorKey NewItem = "InventoryNewItem", NewItemIdle = "InventoryNewItemIdle";

    [Wired] private readonly Image chapter = null!, building = null!;
    [Wired] private readonly Text buildingName = null!, setTitle = null!;
    [Wired] private readonly Node setLine = null!;
    [Wired] private readonly InventoryCityEntityStageComponent stage = null!;
    [Wired] private readonly InventoryCityEntityLevelComponent level = null!;
    [Wired] private readonly ResourceSlotMediator benefits = null!;
    [Wired] private readonly Animator newItemAnimation = null!;

    [Inject] private readonly ICityEntityTemplateResolver pictures = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider chapterSprites = null!;
    [Inject] private readonly IEvolvingBuildingsSpriteResolver evolvingSprites = null!;
    [Inject] private readonly ISetBuildingsDataProvider sets = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    protected override void Show(IInventoryItem item)
    {
        var buildingItem = (ICityEntityItem)item;
        var config = buildingItem.CityEntityConfig;
        buildingName.Text = config.Name;
        building.Sprite = pictures.GetStaticImageForCityEntity(config);
        chapter.Sprite = chapterSprites.GetSmallSpriteForSection(buildingItem.ChapterIndex);
        chapter.Node.SetActive(chapter.Sprite is not null);
        var set = sets.GetBuildingSet(config);
        setTitle.Text = set?.Name ?? "";
        setLine.SetActive(set is not null);
        stage.Setup(
            config.IsEvolving ? evolvingSprites.GetEvolvingItemSprite(config) : null,
            config.IsEvolving ? config.EvolveStage : null);
        level.Setup(config);
        benefits.UpdateResourceSlots(
            infos.CreateResourceInfosForBenefit(config, resolveRandomProductions: false), shouldHideIfNoneActive: false);
        newItemAnimation.Play(item.IsNew ? NewItem : NewItemIdle);
    }
}
