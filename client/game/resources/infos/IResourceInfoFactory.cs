using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>Creates the rows that windows show for resources, rewards and other things.</summary>
public interface IResourceInfoFactory
{
    IResourceInfo CreateResourceInfoForResource(Resource resource, Color? color = null);

    List<IResourceInfo> CreateResourceInfoListForResources(IEnumerable<Resource> resources, Color? color = null);

    IResourceInfo CreateResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null);

    IResourceInfo CreateResourceInfoForResourcePercentage(Resource resource, Color? color = null);

    /// <summary>Uses the negative colour if the player has less than this amount.</summary>
    IResourceInfo CreateResourceInfoForResourceWithAvailability(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null);

    List<IResourceInfo> CreateResourceInfoFromResourceCollectionWithAvailability(
        ResourceCollection resources, Color? positiveColor = null, Color? negativeColor = null);

    /// <summary>Uses the negative colour if the amount is below 1.</summary>
    IResourceInfo CreateResourceInfoForResourceWithNegativeHighlighting(
        Resource resource, Color? positiveColor = null, Color? negativeColor = null);

    /// <summary>Creates a row for a floating label. The text of a gain has a plus sign, as in "+250".</summary>
    IResourceInfo CreateResourceInfoForBlimpWithResourceTypeAndValue(ResourceType type, int value);

    IResourceInfo CreateBlimpResourceInfoForResourceTypeAndValue(ResourceType type, int value, Color? color = null);

    IResourceInfo CreateSimpleResourceInfoForResource(
        ResourceType type, string? text, Color? color = null, bool useRichText = false, int amount = 1);

    /// <summary>The text is white unless a colour is given.</summary>
    IResourceInfo CreateResourceInfoForBuilding(ICityEntityConfig? building, int amount, Color? defaultColor = null);

    IResourceInfo CreateForFellowshipXp(int xpAmount, Color defaultColor);

    /// <param name="resolveRandomProductions">Whether a random product gets a row for each possible reward.</param>
    List<IResourceInfo> CreateResourceInfoListForProducingCityEntity(ICityEntityConfig config, bool resolveRandomProductions);

    /// <summary>Creates rows for everything that a building provides, such as culture, products and bonuses.</summary>
    List<IResourceInfo> CreateResourceInfosForBenefit(ICityEntityConfig config, bool resolveRandomProductions);

    IResourceInfo CreateResourceInfoForConstructionTime(ICityEntityConfig config);

    IResourceInfo CreateResourceInfoForTilesSize(int width, int length, bool spaceAvailable);

    IResourceInfo CreateResourceInfoForWorkers(int workers, bool isAvailable);

    IResourceInfo CreateResourceInfoForChapter(int chapter, bool isAvailable);

    IResourceInfo CreateResourceInfoForConnectionStrategy(ConnectionStrategy strategy);

    /// <summary>Creates a row with the number of unit types that a building can train. The row's tooltip lists them.</summary>
    IResourceInfo CreateResourceInfoForUnits(IReadOnlyList<IEntityProduct> products);

    IResourceInfo CreateRuneRequirement(IRunesPhase phase);

    IResourceInfo CreateKnowledgePointsRequirement(IResearchPhase phase);

    IResourceInfo CreateResourceInfoFromBonus(IBonus bonus, ICityEntityConfig? config);

    /// <summary>Creates a row for each bonus that a building can get from neighbours of the same set.</summary>
    /// <param name="adjacencyBonus">The row for this number of neighbours is highlighted.</param>
    List<IResourceInfo> GetResourceInfoForBuildingSet(
        IEnumerable<ISetBonus>? setBonuses, Resource baseProduction, int adjacencyBonus);

    /// <summary>Returns null and reports an error if the reward cannot be shown as a row, such as an unlocked spell.</summary>
    IResourceInfo? CreateResourceInfoFromReward(IReward? productReward, Color defaultColor);

    /// <summary>Returns one entry for each reward. It is null for a reward that cannot be shown as a row.</summary>
    List<IResourceInfo?> CreateResourceInfoFromRewards(IEnumerable<IReward>? productRewards, Color defaultColor);

    IResourceChanceInfo CreateResourceInfoFromRewardChance(IRewardChance chance);
}
