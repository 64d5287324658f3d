/*
 * Exchanges donation messages with the backend. The request methods only send; the reply with the
 * resources arrives later through the subscription, which stores it and then fires the update
 * signal.
 */
using Tessary.Api.Services;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Spire.Cauldron.Donations;

/// <summary>Lets the player donate resources in exchange for witch points.</summary>
public sealed class CauldronDonationsController(
    ICauldronResourceDonationManipulator donations, CauldronResourceDonationDataUpdatedSignal.Trigger updated) : QuorController
{
    public void RequestResourceConverterUpdate() => MessageBus.SendBackendMessage(new RequestCauldronServiceGetResources());

    /// <summary>
    /// The amount counts conversions, not units of the resource.
    /// </summary>
    public void DonateResources(ResourceType resourceType, int amountOfConversions) =>
        MessageBus.SendBackendMessage(new RequestCauldronServiceTrade(resourceType.GetName(), amountOfConversions));

    protected override void SubscribeToBus() => Subscribe<ResponseCauldronServiceGetResources>(reply =>
    {
        // A missing reply list is stored as an empty one, and records with an unknown resource id
        // are dropped.
        donations.SetAvailableResources(
        [
            .. from record in reply.ResponseData ?? []
               let type = ResourceType.GetExistingResourceType(record.resourceId)
               where type is not null
               select new Resource(type, record.counter),
        ]);
        // Fired after storing, so that listeners read the new resources.
        updated.Fire();
    });
}
