using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Shows a coin icon above the main hall while it holds coins from neighbours.</summary>
public sealed class SetMainHallPickupEffectIconBehavior(
    IEffectsModelDataProvider effects, IResourceModelDataProvider resources, IResourceSpriteResolver sprites,
    EffectsModelUpdatedSignal effectsUpdated, ResourcesUpdateSignal resourcesUpdated, ResourcesUpdateCapSignal capsUpdated)
    : SetBubbleBehavior
{
    protected override void Show(CityEntityView view)
    {
        UpdateBubble(view);
        Subscribe(effectsUpdated, () => UpdateBubble(view));
        Subscribe(resourcesUpdated, _ => UpdateBubble(view));
        Subscribe(capsUpdated, _ => UpdateBubble(view));
    }

    private void UpdateBubble(CityEntityView view)
    {
        if (!view.IsLocked && effects.HasEffectOnEntity(EffectActionName.UNLIMITED_HELP, view.CityEntity.Id))
            view.Bubble?.SetIconSprite(
                sprites.GetSpriteForResource(ResourceType.MONEY), resources.IsCapReached(ResourceType.MONEY));
        else
            view.Bubble?.ClearBubble();
    }
}
