using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>What the player needs to construct or upgrade a building.</summary>
public interface ICityEntityRequirements
{
    int Chapter { get; }

    /// <summary>
    /// The resources that the player pays. Population, culture and <see cref="ProvisionResources"/> are not included, because the
    /// building only occupies them.
    /// </summary>
    ResourceCollection Costs { get; }

    Resource Population { get; }

    Resource Culture { get; }

    Resource Prestige { get; }

    /// <summary>The resources that this building occupies but does not use up. Other buildings provide them.</summary>
    ResourceCollection ProvisionResources { get; }

    string? ConnectionStrategyId { get; }

    /// <summary>How many builders are busy during the construction or upgrade.</summary>
    int Workers { get; }

    ICityEntityRequirements GetManipulatedClone(ResourceCollection costs);
}

/// <inheritdoc cref="ICityEntityRequirements"/>
public sealed class CityEntityRequirements : ICityEntityRequirements
{
    public CityEntityRequirements(CityEntityRequirementsVO? vo)
    {
        vo ??= new CityEntityRequirementsVO();
        Chapter = vo.chapter;
        Workers = vo.worker;
        ConnectionStrategyId = vo.connectionStrategyId;
        Population = Required(ResourceType.POPULATION);
        Culture = Required(ResourceType.CULTURE);
        Prestige = Required(ResourceType.PRESTIGE);
        if (vo.resources is null)
            return;

        var provided = (vo.requiredResources ?? [])
            .Select(need => ResourceType.GetResourceTypeForString(need.resourceId)).OfType<ResourceType>().ToArray();
        if (provided.Length > 0)
            ProvisionResources = new ResourceCollection(provided.Select(Required));
        Costs = ResourceCollectionBuilder.Init().WithVO(vo.resources).WithMinValue(1)
            .ExcludeResourcesTypes([ResourceType.KNOWLEDGE_POINTS, ResourceType.POPULATION, ResourceType.CULTURE, .. provided])
            .Build();

        Resource Required(ResourceType type) => new(type, vo.resources?.resources?.GetValueOrDefault(type.GetName()) ?? 0);
    }

    public int Chapter { get; }

    public ResourceCollection Costs { get; private set; } = ResourceCollection.EMPTY_COLLECTION;

    public Resource Population { get; }

    public Resource Culture { get; }

    public Resource Prestige { get; }

    public ResourceCollection ProvisionResources { get; } = ResourceCollection.EMPTY_COLLECTION;

    public string? ConnectionStrategyId { get; }

    public int Workers { get; }

    public ICityEntityRequirements GetManipulatedClone(ResourceCollection costs)
    {
        var clone = (CityEntityRequirements)MemberwiseClone();
        clone.Costs = costs;
        return clone;
    }
}
