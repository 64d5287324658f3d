using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Enter;

/// <summary>Shows what there is to collect, greyed while the storage for it is full.</summary>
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

    // The player can collect from many buildings with one swipe. The views of buildings that are done are locked. Their bubbles
    // must not be updated, because their entities keep the products until the swipe ends.
    private void UpdateBubble(CityEntityView view)
    {
        if (!view.IsLocked && production.GetResourceType(view.CityEntity) is { } type)
            view.Bubble?.SetIconSprite(sprites.GetSpriteForResource(type), resources.IsCapReached(type));
    }
}
