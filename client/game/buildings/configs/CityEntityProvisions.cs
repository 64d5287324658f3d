using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Configs;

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
