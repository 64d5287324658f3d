/*
 * Writes resource sets, amounts and caps. Amounts and caps share the record type CityResourceVO,
 * so the compiler can't tell one from the other.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Resources;

public interface IResourcesModelSetters
{
    void SetResourceSets(List<ResourceSetVO> sets);

    void UpdateCurrentResources(CityResourceVO resources);

    void UpdateResource(Resource resource);

    void UpdateResourceCaps(CityResourceVO caps, List<IResourceConfiguration> configurations);
}
