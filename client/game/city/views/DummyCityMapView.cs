/*
 * Implements the map view with empty methods, so callers can work with a city that is not shown
 * without checking for null. The one query answers false. A new member of ICityMapView needs an
 * implementation here that has no effect.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.City.Views;

/// <summary>A map view that ignores all calls, for a city that is not shown.</summary>
public sealed class DummyCityMapView : ICityMapView
{
    /// <summary>
    /// One instance can be shared by several callers, because the class has no state.
    /// </summary>
    public static readonly DummyCityMapView SINGLE_INSTANCE = new();

    /// <summary>
    /// No picture is on the screen, so no point can hit an entity.
    /// </summary>
    public bool IsSeenAt(ICityEntity entity, Vector2 screenPosition) => false;
    public void RemoveAllCityEntities() { }
    /// <summary>
    /// Creates no view, so later calls for the same entity have nothing to act on either.
    /// </summary>
    public void UpdateCityEntity(ICityEntity entity, bool isStateChanged) { }
    public void RemoveCityEntity(ICityEntity entity) { }
    public void AddCityEntity(ICityEntity entity) { }
    public void SetAssetResolution(AssetResolution resolution) { }
    public void ExecuteSelectBehavior(ICityEntity entity) { }
    public void SetAllBuildingAlpha(float alpha) { }
    public void SetEntityAlpha(ICityEntity entity, bool enabled, bool selected) { }
    public void StartHighlighting(ICityEntity entity) { }
    public void StopHighlighting(ICityEntity entity) { }
    public void StartWobbling(ICityEntity entity) { }
    public void SelectEntity(ICityEntity entity) { }
    public void SetFloating(ICityEntity entity, bool enabled) { }
    public void DisableBehaviors(ICityEntity entity) { }
    public void EnableBehaviors(ICityEntity entity) { }
    public void SpawnDust(ICityEntity entity) { }
    public void SpawnSummonEffect(ICityEntity entity) { }
    public void UpdateBehaviors(CityActionState mode) { }
    public void ToggleBuildings(bool enabled) { }
    public void DeselectEntity(ICityEntity entity) { }
    public void HideEntity(ICityEntity entity) { }
    public void ShowEntity(ICityEntity entity) { }
    public void UpdateStreetConnection(ICityEntity entity, int spriteIndex) { }
    /// <summary>
    /// Loads no landscape and leaves the camera's bounds as they are.
    /// </summary>
    public void LoadMap() { }
    public void SetBehaviorRuleConfig(IBehaviorRuleConfiguration configuration) { }
    public void UpdateDrawOrdersIfNeeded() { }
}
