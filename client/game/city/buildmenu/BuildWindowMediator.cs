using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>The build menu: one tab of cards for each category.</summary>
public sealed class BuildWindowMediator : AbstractSingleScrollViewWindowMediator<BuildingSlotScrollMediator>
{
    private static readonly CityEntityCategory[] Categories =
    [
        CityEntityCategory.Basics, CityEntityCategory.Military, CityEntityCategory.Manufactories,
        CityEntityCategory.Wealth, CityEntityCategory.Races, CityEntityCategory.Expansions,
    ];

    private readonly Dictionary<CityEntityCategory, List<BuildingSlotConfiguration>> buildingSlotConfigsByBuildingCategory = [];
    private IBuildingSlotConfigDataProvider buildingSlotConfigDataProvider = null!;
    private IQuestModelDataProvider quests = null!;
    private CityEntityCategory previousBuildingCategory = Categories[0];

    protected override void SetupDialog()
    {
        base.SetupDialog();
        if ((DialogData.DialogParams is ICrmCallToAction { TargetId: { Length: > 0 } target } ? target : FindAskedBuilding())
            is { } building)
            ShowBuilding(building);
    }

    protected override DialogBase GetScrollViewDialog() => DialogConstants.BuildingSlotScrollView;

    protected override void UpdateTabContent(int index)
    {
        if (Categories.ElementAtOrDefault(index) is { } category)
            UpdateBuildingSlotsWithCategory(category);
    }

    /// <summary>Finds the building that a story quest asks for.</summary>
    private string? FindAskedBuilding() => quests.GetQuestsByType(QuestTypes.Story).SelectMany(quest => quest.GetRequirements())
        .FirstOrDefault(condition => condition is { HasPayCondition: false, TypeData: not null }
            && condition.CurrentProgress < condition.MaxProgress)?.TypeData;

    [Inject]
    private void Initialize(
        IBuildingSlotConfigDataProvider cards, IQuestModelDataProvider questModel,
        ExpansionSignals.ExpansionChangedSignal expansionChanged,
        ShopOffersExpiredSignal offerExpired, ShopOffersUpdatedSignal offersUpdated, CityEntityUpdatedSignal entityUpdated,
        ResourcesUpdateSignal resourcesUpdated)
    {
        buildingSlotConfigDataProvider = cards;
        quests = questModel;
        Subscribe(expansionChanged, UpdateCurrentBuildingsSlots);
        Subscribe(offerExpired, _ => UpdateCurrentBuildingsSlots());
        Subscribe(entityUpdated, OnCityEntityUpdated);
        Subscribe(offersUpdated, UpdateCurrentBuildingsSlots);
        Subscribe(resourcesUpdated, _ => UpdateCurrentBuildingsSlots());
    }

    private void ShowBuilding(string baseName)
    {
        var cards = buildingSlotConfigDataProvider.GetSlotConfigForCategoryFromBaseName(baseName);
        if (cards is [var first, ..] && Array.IndexOf(Categories, first.CityEntityConfig.Category) is >= 0 and var tab)
            SwitchToTab(tab, shouldAnimate: false);
        ScrollView?.SetListScrollPositionToBuilding(cards, baseName);
    }

    private void OnCityEntityUpdated(ICityEntity entity, bool hasStateChanged)
    {
        if (hasStateChanged && entity.Type == CityEntityType.WORKER_HUT)
            UpdateCurrentBuildingsSlots();
    }

    private void UpdateCurrentBuildingsSlots()
    {
        buildingSlotConfigsByBuildingCategory.Clear();
        ScrollView?.Renew(GetCards(previousBuildingCategory));
    }

    private void UpdateBuildingSlotsWithCategory(CityEntityCategory category)
    {
        previousBuildingCategory = category;
        ScrollView?.SetBuildingSlotConfigs(GetCards(category), category);
    }

    private List<BuildingSlotConfiguration> GetCards(CityEntityCategory category)
    {
        if (!buildingSlotConfigsByBuildingCategory.TryGetValue(category, out var cards))
            buildingSlotConfigsByBuildingCategory[category] =
                cards = buildingSlotConfigDataProvider.GetSlotConfigsForCategory(category);
        return cards;
    }
}
