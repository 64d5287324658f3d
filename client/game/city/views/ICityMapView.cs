using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Views;

/// <summary>The views of a city's entities. Most operations do nothing for an entity that has no view.</summary>
public interface ICityMapView
{
    /// <summary>Whether the entity's picture covers that point of the screen.</summary>
    bool IsSeenAt(ICityEntity entity, Vector2 screenPosition);

    void RemoveAllCityEntities();

    /// <summary>Creates, replaces or refreshes the entity's view, whichever it needs.</summary>
    void UpdateCityEntity(ICityEntity entity, bool isStateChanged);

    /// <summary>Removes the entity's view. Visible entities, except streets, leave a cloud of dust.</summary>
    void RemoveCityEntity(ICityEntity entity);

    void AddCityEntity(ICityEntity entity);

    /// <summary>Sets the resolution for the views that are created from now on.</summary>
    void SetAssetResolution(AssetResolution resolution);

    void ExecuteSelectBehavior(ICityEntity entity);

    /// <summary>Sets the opacity of everything but the plots for sale.</summary>
    void SetAllBuildingAlpha(float alpha);

    /// <summary>
    /// Makes the entity transparent, or opaque if <paramref name="enabled"/> is false. A selected entity is less transparent.
    /// </summary>
    void SetEntityAlpha(ICityEntity entity, bool enabled, bool selected);

    void StartHighlighting(ICityEntity entity);

    void StopHighlighting(ICityEntity entity);

    void StartWobbling(ICityEntity entity);

    void SelectEntity(ICityEntity entity);

    /// <summary>Lifts the entity and draws it in front of all others, or puts it back on the ground.</summary>
    void SetFloating(ICityEntity entity, bool enabled);

    void DisableBehaviors(ICityEntity entity);

    void EnableBehaviors(ICityEntity entity);

    void SpawnDust(ICityEntity entity);

    void SpawnSummonEffect(ICityEntity entity);

    /// <summary>Adapts the behaviour of all views to a mode of the city map, including views that are created later.</summary>
    void UpdateBehaviors(CityActionState mode);

    /// <summary>Makes everything except streets transparent if <paramref name="enabled"/> is true, otherwise opaque.</summary>
    void ToggleBuildings(bool enabled);

    /// <summary>
    /// Ends the highlighting of a selected entity, puts the entity back on the ground if it was lifted, and makes it opaque.
    /// </summary>
    void DeselectEntity(ICityEntity entity);

    void HideEntity(ICityEntity entity);

    void ShowEntity(ICityEntity entity);

    void UpdateStreetConnection(ICityEntity entity, int spriteIndex);

    /// <summary>Loads the landscape, but no buildings.</summary>
    void LoadMap();

    /// <summary>Sets how buildings behave, for example when tapped. Buildings already on the map do not change.</summary>
    void SetBehaviorRuleConfig(IBehaviorRuleConfiguration configuration);

    void UpdateDrawOrdersIfNeeded();
}
