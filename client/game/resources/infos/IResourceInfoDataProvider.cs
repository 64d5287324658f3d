using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

/// <summary>
/// Creates the rows that windows show for a building or for resources. Each row is an <see cref="IResourceInfo"/>. Callers may
/// change the returned lists.
/// </summary>
public interface IResourceInfoDataProvider
{
    /// <summary>What the building needs besides its costs, such as construction time and space.</summary>
    List<IResourceInfo> GetRequirementInfos(ICityEntityConfig config);

    /// <summary>What the upgrade requires besides its costs.</summary>
    List<IResourceInfo> GetRequirementInfoDifference(ICityEntity current, ICityEntity nextLevel);

    /// <summary>What a building from the inventory needs, such as space and population.</summary>
    List<IResourceInfo> GetInventoryRequirements(ICityEntityConfig config);

    List<IResourceInfo> GetBenefits(ICityEntityConfig config);

    /// <summary>
    /// Like <see cref="GetBenefits"/>, but if the building can produce several resources, each resource is listed only once and
    /// without an amount.
    /// </summary>
    List<IResourceInfo> GetBenefitsWithoutDuplicateProductions(ICityEntityConfig config);

    List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntityConfig config, int adjacencyBonus);

    List<IResourceInfo> GetResourceInfoForBuildingSet(ICityEntity entity, int adjacencyBonus);

    IResourceInfo GetResourceInfoWithAvailability(Resource resource);

    List<IResourceInfo> GetResourceInfosWithAvailability(ResourceCollection? resources);

    List<IResourceInfo> GetResourceInfos(ResourceCollection? resources, Color? color = null);

    /// <summary>
    /// Creates an <see cref="IResourceInfo"/> for each reward that is a plain resource. All other rewards are ignored.
    /// </summary>
    List<IResourceInfo> GetResourceInfoFromRewards(IEnumerable<IReward>? rewards);

    /// <summary>Creates an <see cref="IResourceInfo"/> that shows how much of the resource the player has.</summary>
    IResourceInfo GetResourceInfoForType(ResourceType type);

    IResourceConfiguration? GetResourceConfiguration(ResourceType type);
}
