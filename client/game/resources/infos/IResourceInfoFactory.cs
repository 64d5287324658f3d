using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>
/// Decides icon, wording and colour of rows. A colour not given is the dark one, or the negative one for a lack.
/// </summary>
public interface IResourceInfoFactory
{
    IResourceInfo CreateResourceInfoForResource(Resource resource, Color? color = null);

    List<IResourceInfo> CreateResourceInfoListForResources(IEnumerable<Resource> resources, Color? color = null);

    IResourceInfo CreateResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null);

    IResourceInfo CreateResourceInfoForResourcePercentage(Resource resource, Color? color = null);

    /// <summary>Negative where the player holds less.</summary>
    IResourceInfo CreateResourceInfoForResourceWithAvailability(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null);

    List<IResourceInfo> CreateResourceInfoFromResourceCollectionWithAvailability(
        ResourceCollection resources, Color? positiveColor = null, Color? negativeColor = null);

    /// <summary>Negative below 1.</summary>
    IResourceInfo CreateResourceInfoForResourceWithNegativeHighlighting(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null);

    /// <summary>For floating labels: a gain reads "+250".</summary>
    IResourceInfo CreateResourceInfoForBlimpWithResourceTypeAndValue(ResourceType type, int value);

    IResourceInfo CreateBlimpResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null);

    IResourceInfo CreateSimpleResourceInfoForResource(
        ResourceType type, string? text, Color? color = null, bool useRichText = false, int amount = 1);

    /// <summary>White unless a colour is given.</summary>
    IResourceInfo CreateResourceInfoForBuilding(ICityEntityConfig? building, int amount, Color? defaultColor = null);

    IResourceInfo CreateForFellowshipXp(int xpAmount, Color defaultColor);

    /// <param name="resolveRandomProductions">Whether a random product is replaced by a row for each of its chances.</param>
    List<IResourceInfo> CreateResourceInfoListForProducingCityEntity(ICityEntityConfig config, bool resolveRandomProductions);

    /// <summary>Ranking points, culture, population, products and bonuses.</summary>
    List<IResourceInfo> CreateResourceInfosForBenefit(ICityEntityConfig config, bool resolveRandomProductions);

    IResourceInfo CreateResourceInfoForConstructionTime(ICityEntityConfig config);

    IResourceInfo CreateResourceInfoForTilesSize(int width, int length, bool spaceAvailable);

    IResourceInfo CreateResourceInfoForWorkers(int workers, bool isAvailable);

    IResourceInfo CreateResourceInfoForChapter(int chapter, bool isAvailable);

    IResourceInfo CreateResourceInfoForConnectionStrategy(ConnectionStrategy strategy);

    /// <summary>Counts the products; the tooltip lists them, with null for one without revenue.</summary>
    IResourceInfo CreateResourceInfoForUnits(IReadOnlyList<IEntityProduct> products);

    IResourceInfo CreateRuneRequirement(IRunesPhase phase);

    IResourceInfo CreateKnowledgePointsRequirement(IResearchPhase phase);

    IResourceInfo CreateResourceInfoFromBonus(IBonus bonus, ICityEntityConfig? config);

    /// <summary>Factors add up from row to row; the one reached with that many neighbours is highlighted.</summary>
    List<IResourceInfo> GetResourceInfoForBuildingSet(
        IEnumerable<ISetBonus>? setBonuses, Resource baseProduction, int adjacencyBonus);

    /// <summary>Null, and reported, for a reward that has no row, such as an unlock.</summary>
    IResourceInfo? CreateResourceInfoFromReward(IReward? productReward, Color defaultColor);

    /// <summary>An entry for each reward, null where it has no row.</summary>
    List<IResourceInfo?> CreateResourceInfoFromRewards(IEnumerable<IReward>? productRewards, Color defaultColor);

    IResourceChanceInfo CreateResourceInfoFromRewardChance(IRewardChance chance);
}
