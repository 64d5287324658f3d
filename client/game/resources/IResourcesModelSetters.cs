using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources;

/// <summary>For applying what the server said. Every change of an amount or capacity fires its signal once.</summary>
public interface IResourcesModelSetters
{
    /// <summary>Kinds that the record lacks keep their amounts.</summary>
    void UpdateCurrentResources(CityResourceVO resources);

    void SetResourceSets(List<ResourceSetVO> sets);

    void UpdateResourceCap(Resource cap);

    /// <summary>A capped kind that the record lacks gets a capacity of 0.</summary>
    void UpdateResourceCaps(CityResourceVO caps, List<IResourceConfiguration> configurations);

    void UpdateResource(Resource resource);

    /// <summary>Amounts may become negative.</summary>
    void DeductResource(ResourceCollection costs);

    /// <inheritdoc cref="DeductResource(ResourceCollection)"/>
    void DeductResource(Resource cost);

    /// <summary>Takes of each kind at most what is held.</summary>
    void DeductOnlyAvailableResources(ResourceCollection costs);

    /// <summary>Sorts every set by category, quality and chain; members without configuration are reported and dropped.</summary>
    void OrderResourceSets();

    void SetPurchasableResources(HashSet<ResourceType> types);
}
