/*
 * Collects in one pass, without waiting for an answer: it checks the lock and the storage, locks
 * the view, sends the pickup, then shows a notice and an effect. The injected provider supplies
 * the expected amounts and CollectionNotices displays them.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>Collects a building's production, and immediately shows the expected yield.</summary>
public sealed class CollectProductionBehavior(
    IProductionResourceProvider resourceProvider, CityProductionPickupCommand pickup, IResourceModelDataProvider resources,
    CollectionNotices notices) : ISelectBehavior
{
    public void Execute(CityEntityView view)
    {
        var entity = view.CityEntity;
        if (view.IsLocked)
            return;
        // This comes before the lock, so a building refused for full storage can be tapped again.
        if (resources.AreAllCapReached(entity.CollectibleResources()))
        {
            notices.ShowStorageFull(view);
            return;
        }

        view.IsLocked = true;
        view.Bubble?.ClearBubble();
        pickup.Execute(entity);
        var revenue = entity.CurrentProduct?.RevenueResource;
        // Resources at their cap are dropped from the notice: with money full, a yield of money
        // and supplies shows supplies alone. If nothing is left, only the kind of revenue is
        // shown.
        if (resourceProvider.GetResources(entity).Values.FindAll(gain => !resources.IsCapReached(gain.Type)) is [_, ..] gains)
            notices.ShowAmounts(view, gains);
        else if (revenue is not null)
            notices.ShowKind(view, revenue);

        var isResidence = entity.Type == CityEntityType.RESIDENTIAL || entity.Type == CityEntityType.PREMIUM_RESIDENTIAL;
        if (isResidence && revenue?.Type == ResourceType.MONEY)
            EffectManager.Instance?.Spawn3DCoins(view.Node);
        else if (entity.Type.IsWorkshop)
            EffectManager.Instance?.SpawnSupplies(view.Node);
    }
}
