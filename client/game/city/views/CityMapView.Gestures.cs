using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Client.Game.City.Views;

// Methods that change views while the player selects, moves or places entities.
public sealed partial class CityMapView
{
    private const float DimmedAlpha = 0.3f, DimmedSelectedAlpha = 0.7f;

    public void ExecuteSelectBehavior(ICityEntity entity) => Find(entity)?.BehaviorController.UpdateSelectBehavior();

    public void DisableBehaviors(ICityEntity entity) => Find(entity)?.BehaviorController.DisableBehaviours();

    public void EnableBehaviors(ICityEntity entity) => Find(entity)?.BehaviorController.EnableBehaviors();

    public void SetAllBuildingAlpha(float alpha) => SetAlpha(alpha, static entity => !entity.IsExpansion());

    public void ToggleBuildings(bool enabled) => SetAlpha(enabled ? DimmedAlpha : 1, static entity => !entity.IsStreet());

    public void SetEntityAlpha(ICityEntity entity, bool enabled, bool selected) =>
        GetView(entity)?.SetAlpha(!enabled ? 1 : selected ? DimmedSelectedAlpha : DimmedAlpha);

    public void StartHighlighting(ICityEntity entity) => GetView(entity)?.StartHightlighting();

    public void StopHighlighting(ICityEntity entity) => GetView(entity)?.StopHighlighting();

    public void StartWobbling(ICityEntity entity) => GetView(entity)?.StartWobbling();

    public void SelectEntity(ICityEntity entity) => GetView(entity)?.Select(true);

    public void DeselectEntity(ICityEntity entity)
    {
        GetView(entity)?.Select(false);
        SetFloating(entity, false);
        GetView(entity)?.SetAlpha(1);
    }

    public void SetFloating(ICityEntity entity, bool enabled)
    {
        if (GetView(entity) is not { } view)
            return;
        if (enabled)
        {
            view.StartFloating();
            view.SetHighestDrawOrder();
            drawOrderHelper.RemoveEntity(entity);
            return;
        }

        view.StopFloating();
        drawOrderHelper.AddOrUpdateEntity(entity, view);
        if (entity.IsStreet())
            view.SetDrawOrder(CityGridProjectionHelper.GetStreetSortingId(entity));
    }

    public void SpawnDust(ICityEntity entity)
    {
        if (GetView(entity) is { Node.IsActiveInHierarchy: true } view)
            effectManager.SpawnDust(view.Node);
    }

    public void SpawnSummonEffect(ICityEntity entity)
    {
        if (GetView(entity) is { } view)
            effectManager.SpawnSummonEffect(view.Center);
    }

    public void HideEntity(ICityEntity entity) => GetView(entity)?.Node.SetActive(false);

    public void ShowEntity(ICityEntity entity) => GetView(entity)?.Node.SetActive(true);

    public void UpdateStreetConnection(ICityEntity entity, int spriteIndex)
    {
        if (GetView(entity) is { Sprites: [var first, ..] } view && view.Node.Get<StreetDirectionSpriteResolver>() is { } street)
            first.Sprite = street.StreetSprites.ElementAtOrDefault(spriteIndex);
    }

    private void SetAlpha(float alpha, Func<ICityEntity, bool> isMeant)
    {
        foreach (var (entity, view, _) in viewsList)
        {
            if (isMeant(entity))
                view.SetAlpha(alpha);
        }
    }
}
