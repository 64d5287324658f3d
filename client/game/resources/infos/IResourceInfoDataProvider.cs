using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>The rows that windows show for a building or some resources, in their order. Every list is new.</summary>
public interface IResourceInfoDataProvider
{
    /// <summary>What building it needs besides its costs.</summary>
    List<IResourceInfo> GetRequirementInfos(ICityEntityConfig config);

    /// <summary>What the upgrade needs besides its costs.</summary>
    List<IResourceInfo> GetRequirementInfoDifference(ICityEntity current, ICityEntity nextLevel);

    /// <summary>What placing a stored building needs.</summary>
    List<IResourceInfo> GetInventoryRequirements(ICityEntityConfig config);

    List<IResourceInfo> GetBenefits(ICityEntityConfig config);

    /// <summary>Of mixed products, each kind is shown once and without amount.</summary>
    List<IResourceInfo> GetBenefitsWithoutDuplicateProductions(ICityEntityConfig config);

    List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntityConfig config, int adjacencyBonus);

    List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntity entity, int adjacencyBonus);

    IResourceInfo GetResourceInfoWithAvailability(Resource resource);

    List<IResourceInfo> GetResourceInfosWithAvailability(ResourceCollection? resources);

    List<IResourceInfo> GetResourceInfos(ResourceCollection? resources, Color? color = null);

    /// <summary>Rewards that are no plain resource give no row.</summary>
    List<IResourceInfo> GetResourceInfoFromRewards(IEnumerable<IReward>? rewards);

    /// <summary>The row of what the player holds.</summary>
    IResourceInfo GetResourceInfoForType(ResourceType type);

    IResourceConfiguration? GetResourceConfiguration(ResourceType type);
}
