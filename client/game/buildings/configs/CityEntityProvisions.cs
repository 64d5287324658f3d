using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

/// <summary>The resources that a building provides as long as it stands, such as population.</summary>
public interface ICityEntityProvisions
{
    ResourceCollection Resources { get; }

    /// <summary>Returns an amount of 0 for a resource that the building does not provide.</summary>
    Resource GetResource(ResourceType resourceType);

    ICityEntityProvisions GetManipulatedClone(ResourceCollection resourceCollection);
}

/// <inheritdoc cref="ICityEntityProvisions"/>
public sealed class CityEntityProvisions(ResourceCollection resources) : ICityEntityProvisions
{
    public CityEntityProvisions(CityEntityProvisionsVO? vo) : this(ResourceCollectionBuilder.From(vo?.resources))
    {
    }

    public ResourceCollection Resources => resources;

    public Resource GetResource(ResourceType resourceType) =>
        resources.GetResource(resourceType) ?? new Resource(resourceType, 0);

    public ICityEntityProvisions GetManipulatedClone(ResourceCollection resourceCollection) =>
        new CityEntityProvisions(resourceCollection);
}
