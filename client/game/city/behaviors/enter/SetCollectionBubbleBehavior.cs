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

    // Leaves locked views alone: their building has been collected already, but its entity changes only when the finger lifts.
    private void UpdateBubble(CityEntityView view)
    {
        if (!view.IsLocked && production.GetResourceType(view.CityEntity) is { } type)
            view.Bubble?.SetIconSprite(sprites.GetSpriteForResource(type), resources.IsCapReached(type));
    }
}
