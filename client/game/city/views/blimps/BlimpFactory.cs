/*
 * Builds the data for notices over a building and leaves showing them to others. The methods for
 * text and single resources wrap their input in a list with one entry and pass it to
 * GetBlimpForResources, so a change there affects them all. Both kinds of notice get their place
 * from GetBubblePosition.
 */
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.City.Views.Blimps;

public interface IBuildersBonusHighlightBlimp : IBlimp
{
    /// <summary>
    /// May be null, so whoever shows the notice must cope without an icon.
    /// </summary>
    Sprite? BuildersIcon { get; }
}

public sealed record BuildersBonusHighlightBlimp(Vector2 Position, Sprite? BuildersIcon) : IBuildersBonusHighlightBlimp
{
    /// <summary>
    /// Position is a point in the world, so the type is fixed to match it.
    /// </summary>
    public BlimpType BlimpType => BlimpType.WorldSpace;
}

/// <summary>Creates the short notices that rise over a building, such as the amount of collected goods.</summary>
public interface IBlimpCityEntityFactory
{
    IResourcesBlimpData GetSimpleTextBlimpForCityEntity(CityEntityView view, string text);

    IResourcesBlimpData GetBlimpForResource(CityEntityView view, Resource resource);

    /// <summary>Creates a label with a plus sign instead of the resource's amount.</summary>
    IResourcesBlimpData GetBlimpForResourceWithoutValue(CityEntityView view, Resource resource);

    IResourcesBlimpData GetBlimpForResources(CityEntityView view, List<IResourceInfo> infos);

    IBuildersBonusHighlightBlimp GetBlimpForBuildersBonusHighlight(CityEntityView view);
}

public sealed class BlimpFactory(IResourceInfoFactory infoFactory, IVideoAdSpriteResolver sprites) : IBlimpCityEntityFactory
{
    /// <summary>
    /// Plain text travels as a resource entry whose first two values are null, so one kind of
    /// notice serves both purposes.
    /// </summary>
    public IResourcesBlimpData GetSimpleTextBlimpForCityEntity(CityEntityView view, string text) =>
        GetBlimpForResources(view, [new ResourceInfo(null, null, text, Color.White)]);

    public IResourcesBlimpData GetBlimpForResource(CityEntityView view, Resource resource) =>
        GetBlimpForResources(
            view, [infoFactory.CreateResourceInfoForBlimpWithResourceTypeAndValue(resource.Type, resource.Value)]);

    /// <summary>
    /// The plus sign takes the place of the value, so resource.Value has no influence on the label.
    /// </summary>
    public IResourcesBlimpData GetBlimpForResourceWithoutValue(CityEntityView view, Resource resource) =>
        GetBlimpForResources(view, [infoFactory.CreateSimpleResourceInfoForResource(resource.Type, "+")]);

    public IResourcesBlimpData GetBlimpForResources(CityEntityView view, List<IResourceInfo> infos) =>
        new WorldSpaceResourcesBlimp(GetBubblePosition(view), infos);

    public IBuildersBonusHighlightBlimp GetBlimpForBuildersBonusHighlight(CityEntityView view) =>
        new BuildersBonusHighlightBlimp(GetBubblePosition(view), sprites.GetBuildersBonusBlimpIcon());

    /// <summary>
    /// Starts at the bubble if the building has one, otherwise at the building's own position. The
    /// position is read once, so the notice data does not follow a building that moves later.
    /// </summary>
    private static Vector2 GetBubblePosition(CityEntityView view) =>
        view.Bubble?.Node.Position ?? CityGridProjectionHelper.GetBuildingWorldPositionForEntity(view.CityEntity);
}
