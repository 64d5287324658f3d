using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>
/// Shows the resource that the player can collect. The icon is grey while the storage for this resource is full.
/// </summary>
public sealed class SetCollectionBubbleBehavior(
    IResourceModelDataProvider resources, IResourceSpriteResolver sprites, ICityEntityProductionDataProvider production,
    ResourcesUpdateSignal resourcesUpdated, ResourcesUpdateCapSignal capsUpdated) : SetBubbleBehavior
{
    protected override void Show(CityEntityView view)
    {
        UpdateBubble(view);
        Subscribe(resourcesUpdated, _ => UpdateBubble(view));
        Subscribe(capsUpdated, _ => UpdateBubble(view));
    }

    // The view is locked after the player has collected the products, so the bubble must not show them again.
    private void UpdateBubble(CityEntityView view)
    {
        if (!view.IsLocked && production.GetResourceType(view.CityEntity) is { } type)
            view.Bubble?.SetIconSprite(sprites.GetSpriteForResource(type), resources.IsCapReached(type));
    }
}
