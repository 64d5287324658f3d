using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>Makes the notices that rise from a building's bubble.</summary>
public interface IBlimpCityEntityFactory
{
    IResourcesBlimpData GetSimpleTextBlimpForCityEntity(CityEntityView view, string text);

    IResourcesBlimpData GetBlimpForResource(CityEntityView view, Resource resource);

    /// <summary>A plus in place of the amount.</summary>
    IResourcesBlimpData GetBlimpForResourceWithoutValue(CityEntityView view, Resource resource);

    IResourcesBlimpData GetBlimpForResources(CityEntityView view, List<IResourceInfo> infos);

    IBuildersBonusHighlightBlimp GetBlimpForBuildersBonusHighlight(CityEntityView view);
}
