using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

/// <summary>Creates the view of an entity, with its bubble and its flat view, which is a coloured footprint.</summary>
public sealed class CityEntityViewFactory : Component
{
    private const float DEFAULT_BUBBLE_SIZE = 0.7f;

    [Wired] private readonly Template expansionIconTemplate = null!, emptyEntityViewTemplate = null!, flatViewTemplate = null!;
    [Wired] private readonly Template defaultBubbleTemplate = null!, rectangularBubbleTemplate = null!;
    [Wired] private readonly Node cityEntitiesContainer = null!;

    [Inject] private readonly ICityEntityTemplateResolver templateResolver = null!;
    [Inject] private readonly EmptyCityEntityBundleFoundSignal.Trigger emptyBundleFound = null!;
    [Inject] private readonly IFlatViewVisualsDataProvider flatVisuals = null!;
    [Inject] private readonly ICityDisplayModelGetter display = null!;

    /// <summary>Creates the entity's view. Views of land for sale are inactive at first.</summary>
    public CityEntityView CreateCityEntityView(ICityEntity entity, Vector2 position, AssetResolution resolution, int drawOrder)
    {
        var isSite = entity.IsInConstructionOrUpgrading() && !entity.IsStreet();
        var view = GetTemplate(entity, isSite, resolution).Instantiate<CityEntityView>(cityEntitiesContainer);
        view.Node.Name = entity.ConfigId;
        view.CityEntity = entity;
        view.Variant = templateResolver.GetVariant(entity);
        view.SetWorldPosition(position);
        view.Node.Get<IShippedLook>()?.Dress(view, resolution);
        view.Node.GetInChildren<EmptyCityEntityView>()?.SetUp(entity);
        view.SetDrawOrder(drawOrder);
        if (display.HasFlatViewDisplayModeBeenInitialized())
            CreateFlatView(view);
        if (entity.IsStreet())
            LayOnStreets(view);
        else
            AddBubble(view);
        if (entity.IsExpansion())
        {
            expansionIconTemplate.Instantiate(view.Node).Position = view.Center;
            view.Node.SetActive(false);
        }

        return view;
    }

    /// <summary>Adds the flat view, a coloured footprint that can be shown instead of the building.</summary>
    public void CreateFlatView(CityEntityView view)
    {
        if (view.FlatView is null && ShouldShowFlatView(view.CityEntity) && OptionsOf(view.CityEntity) is var (option, cutOff))
            view.SetupFlatView(flatViewTemplate.Instantiate<FlatView>(view.Node), option, cutOff);
    }

    public void UpdateFlatView(CityEntityView view)
    {
        if (view.FlatView is { } flat && ShouldShowFlatView(view.CityEntity)
            && OptionsOf(view.CityEntity) is var (option, cutOff))
            flat.Setup(view.CityEntity, view.Node, option, cutOff);
    }

    private static void LayOnStreets(CityEntityView view)
    {
        foreach (var sorted in view.Node.GetAllInChildren<SortedComponent>())
            sorted.SortingLayer = CitySortingLayers.Streets;
    }

    private Template GetTemplate(ICityEntity entity, bool isSite, AssetResolution resolution)
    {
        var template = isSite
            ? templateResolver.GetConstructionTemplateForCityEntity(entity.CityEntityConfig, resolution)
            : templateResolver.GetTemplateForCityEntity(entity.CityEntityConfig, resolution);
        if (template is not null)
            return template;
        ErrorTracking.Log("CityEntityView: Had to use default for city entity id: " + entity.ConfigId);
        emptyBundleFound.Fire();
        return emptyEntityViewTemplate;
    }

    private void AddBubble(CityEntityView view)
    {
        var template = view.CityEntity.Type == CityEntityType.WORKER_HUT ? rectangularBubbleTemplate : defaultBubbleTemplate;
        view.Bubble = template.Instantiate<CityEntityBubble>(view.Node);
        view.Bubble.Setup(view.Node, DEFAULT_BUBBLE_SIZE, view.BubbleOffset, view.CityEntity);
    }

    private bool ShouldShowFlatView(ICityEntity entity) => !entity.IsStreet()
        && flatVisuals.GetDisplayTypeForEntity(entity) is not (FlatViewDisplayType.Invisible or FlatViewDisplayType.Unknown);

    private (FlatViewDisplayOption, FlatViewDisplayOption) OptionsOf(ICityEntity entity)
    {
        var option = new FlatViewDisplayOption(
            flatVisuals.GetDisplayTypeForEntity(entity), flatVisuals.GetColorForEntity(entity),
            flatVisuals.GetIconForEntity(entity));
        return (option, option with { PlaneColor = flatVisuals.GetDisconnectedColor() });
    }
}
