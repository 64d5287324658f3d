/*
 * Turns resource types into rows with a name, icon, amount, cap and boost. The list methods work
 * out a resource set from the player's progress, and GetGoodsInfosForResourceSet expands it into
 * one GetGoodsInfo row per type. GetProvisionGoodInfo takes a separate path, because the cap of a
 * provision is its total and not a storage limit. Both paths end in Describe. The class keeps no
 * results, so each call asks the injected providers again.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources.Provisions;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Provides the player's goods with their amounts, storage capacities and relic boosts.</summary>
public interface IGoodsInfoDataProvider
{
    List<IGoodsInfo> GetGoodsInfosForResourceSet(ResourceSetId? id);

    List<IGoodsInfo> GetOtherResourcesForCurrentProgress();

    /// <summary>Empty until the magic academy is researched.</summary>
    List<IGoodsInfo> GetCraftingResourcesForHUD();

    /// <summary>The goods of the people that the current chapter is about, such as the dwarfs.</summary>
    List<IGoodsInfo> GetSettlementResourcesForCurrentProgress();

    IGoodsInfo? GetUnlockedGoodsInfo(ResourceType type, ResourceCategory category);

    List<IGoodsInfo> GetUnlockedSentientGoodsInfo();

    List<IGoodsInfo> GetUnlockedAscendedGoodsInfo();

    /// <summary>Returns the unused amount of a provision, such as population, with the city's total amount as the cap.</summary>
    IGoodsInfo GetProvisionGoodInfo(ResourceType type);

    IGoodsInfo GetGoodsInfo(ResourceType type);
}

public sealed class GoodsInfoDataProvider(
    IResourceModelDataProvider resources,
    IRelicsModelDataProvider relics,
    IResourceSpriteResolver sprites,
    IResearchTechnologySectionsConfigDataProvider chapters,
    IOwnPlayerModelDataProvider ownPlayer,
    ICultureModelDataProvider culture,
    IPopulationModelDataGetter population,
    ICraftingDataProvider crafting) : IGoodsInfoDataProvider
{
    private const string OTHER_RESOURCES_SET_ID_PREFIX = "later_resources_";

    /// <summary>
    /// Null both without a technology section and for Race.None, so that callers have only one case
    /// to test.
    /// </summary>
    private Race? GuestRace => ownPlayer.TechnologySection?.GuestRace is { } race && race != Race.None ? race : null;

    public List<IGoodsInfo> GetGoodsInfosForResourceSet(ResourceSetId? id) =>
        [.. resources.GetResourceSet(id).Select(GetGoodsInfo)];

    /// <summary>
    /// Appends the section's guest race as it is, so Race.None is not turned into null as it is in
    /// GuestRace. Without a section, the id is the bare prefix.
    /// </summary>
    public List<IGoodsInfo> GetOtherResourcesForCurrentProgress() =>
        OfSet(OTHER_RESOURCES_SET_ID_PREFIX + ownPlayer.TechnologySection?.GuestRace);

    public List<IGoodsInfo> GetCraftingResourcesForHUD() =>
        crafting.IsMagicAcademyResearched() ? GetGoodsInfosForResourceSet(ResourceSetId.HUD_CRAFTING_RESOURCES) : [];

    public List<IGoodsInfo> GetSettlementResourcesForCurrentProgress() => OfSet(GuestRace?.GetRaceId());

    /// <summary>
    /// Builds the list for the category and searches it, so the result is null if the type is not
    /// in that list or the category is none of these three.
    /// </summary>
    public IGoodsInfo? GetUnlockedGoodsInfo(ResourceType type, ResourceCategory category) => (category switch
    {
        ResourceCategory.ASCENDED => GetUnlockedAscendedGoodsInfo(),
        ResourceCategory.SENTIENT => GetUnlockedSentientGoodsInfo(),
        ResourceCategory.COMMON => GetGoodsInfosForResourceSet(ResourceSetId.BASIC_GOODS),
        _ => [],
    }).Find(info => info.GetResourceType() == type);

    public List<IGoodsInfo> GetUnlockedSentientGoodsInfo() =>
        OfChapter(ResourceSetId.SENTIENT_SET_PREFIX, chapters.GetUnlockedSentientGoodsChapter());

    public List<IGoodsInfo> GetUnlockedAscendedGoodsInfo() =>
        OfChapter(ResourceSetId.ASCENDED_SET_PREFIX, chapters.GetUnlockedAscendedGoodsChapter());

    public IGoodsInfo GetProvisionGoodInfo(ResourceType type)
    {
        // Culture and population have their own providers; other types are worked out from two
        // stored resources.
        var (available, total) = type == ResourceType.CULTURE ? (culture.AvailableCulture, culture.TotalCulture)
            : type == ResourceType.POPULATION ? (population.AvailablePopulation, population.TotalPopulation)
            : AvailableAndTotal(type);
        return Describe(type, available, total, isBoosted: false, hasCap: true);
    }

    public IGoodsInfo GetGoodsInfo(ResourceType type)
    {
        var cap = resources.GetCapForResource(type);
        // A relic boost counts only if the type has a boost category and its production is being
        // boosted now.
        var isBoosted = relics.GetBoostType(type) != ResourceCategory.NONE && relics.IsBoostingProduction(type);
        // A resource without a cap gets 0 here, and hasCap tells it apart from a resource whose
        // cap really is 0.
        return Describe(type, resources.GetResourceByType(type), cap?.Value ?? 0, isBoosted, hasCap: cap is not null);
    }

    private GoodsInfo Describe(ResourceType type, int amount, int cap, bool isBoosted, bool hasCap) => new(
        type, resources.GetResourceNameForResourceType(type), sprites.GetSpriteForResource(type), amount, cap, isBoosted, hasCap);

    private List<IGoodsInfo> OfSet(string? id) => GetGoodsInfosForResourceSet(ResourceSetId.GetResourceSetIdForString(id));

    /// <summary>
    /// A null chapter gives an empty list, so no set is looked up by the bare prefix.
    /// </summary>
    private List<IGoodsInfo> OfChapter(string prefix, ITechTreeTechnologySectionConfig? chapter) =>
        chapter is null ? [] : OfSet(prefix + chapter.GuestRace);

    /// <summary>
    /// The total is not stored but added up from the free amount and the amount in demand. With 30
    /// free and 70 in demand, the result is (30, 100).
    /// </summary>
    private (int Available, int Total) AvailableAndTotal(ResourceType type)
    {
        var available = resources.GetResourceByType(type);
        if (ResourceType.GetExistingResourceType(ProvisionResourcesConstants.REQUIRED_RESOURCE_TYPE_PREFIX + type) is { } demand)
            return (available, available + resources.GetResourceByType(demand));
        // Without a matching demand resource there is no total. The error is reported and the
        // caller still gets a row, showing 0 of 0.
        ErrorTracking.RecordException("WrongProvisionType", $"The provided type {type} is not currently supported");
        return (0, 0);
    }
}
