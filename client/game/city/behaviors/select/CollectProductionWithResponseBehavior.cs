/*
 * Sends the pickup at once but holds back the notice and the effect until the signal brings the
 * collection for the waiting building.
 */
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Behaviors.Select;

/// <summary>Collects a production whose yield only the server knows. Shows the yield when the server has answered.</summary>
public sealed class CollectProductionWithResponseBehavior(
    CityProductionPickupCommand pickup, CityPickedUpResponseSignal pickedUp, CollectionNotices notices) : ISelectBehavior
{
    /// <summary>
    /// Null while no answer is awaited, which also means that the handler isn't registered.
    /// </summary>
    private CityEntityView? waitingView;

    public void Execute(CityEntityView view)
    {
        if (view.IsLocked)
            return;
        view.IsLocked = true;
        view.Bubble?.SetPendingActive(true);
        // Listens before the pickup is sent, so that even an immediate answer is heard; the check
        // prevents a second registration.
        if (waitingView is null)
            pickedUp.Listen(OnCityPickedUpResponse);
        waitingView = view;
        pickup.Execute(view.CityEntity);
    }

    private void OnCityPickedUpResponse(int cityEntityId, ResourceCollection collection)
    {
        // An answer for another building's id leaves the wait as it is.
        if (waitingView is not { } view || view.CityEntity.Id != cityEntityId)
            return;
        pickedUp.Unlisten(OnCityPickedUpResponse);
        waitingView = null;
        // The view may be gone when the answer arrives; the wait has already ended by then.
        if (!view.IsAlive())
            return;
        notices.ShowAmounts(view, collection);
        if (collection.HasResource(ResourceType.MONEY))
            EffectManager.Instance?.Spawn3DCoins(view.Node);
        else if (collection.HasResource(ResourceType.SUPPLIES))
            EffectManager.Instance?.SpawnSupplies(view.Node);
    }
}
