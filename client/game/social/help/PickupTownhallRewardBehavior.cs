/*
 * Handles a click on the main hall: it checks that there are coins to take, gives feedback at
 * once, then sends the collect command without waiting for an answer.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Behaviors.Select;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Social.Help;

/// <summary>Collects the coins that neighbours have left in the main hall, unless the player's storage is full.</summary>
public sealed class PickupTownhallRewardBehavior(
    IEffectsModelDataProvider effects, IResourceModelDataProvider resources, CollectNHRewardCommand collect,
    CollectionNotices notices, PlayCollectionSoundCommand playSound) : ISelectBehavior
{
    public void Execute(CityEntityView view)
    {
        var hall = view.CityEntity;
        // Also stops for a locked view and for a config that is not a TownHallConfig, which the
        // bonus below needs.
        if (view.IsLocked || !effects.HasEffectOnEntity(EffectActionName.UNLIMITED_HELP, hall.Id)
            || resources.IsCapReached(ResourceType.MONEY) || hall.CityEntityConfig is not TownHallConfig config)
            return;
        playSound.Execute(ResourceType.MONEY);
        view.Bubble?.ClearBubble();
        // The amount is worked out locally: effect level 3 with a bonus of 50 shows 150 coins.
        notices.ShowAmounts(
            view, [new Resource(
                ResourceType.MONEY, effects.GetEffectLevel(EffectActionName.UNLIMITED_HELP) * config.CoinsBonus)]);
        // Locked before the command goes out, so a second click is turned away by the check above.
        view.IsLocked = true;
        EffectManager.Instance?.Spawn3DCoins(view.Node);
        collect.Execute(hall.Id);
    }
}
