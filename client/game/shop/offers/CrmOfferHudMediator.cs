/*
 * Rebuilds all offer buttons from the model at the start and after each update of the offers.
 */
namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Shows buttons for the shop's current offers.</summary>
public sealed class CrmOfferHudMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template offerButton = null!;

    [Inject] private readonly IShopOfferModelDataProvider offers = null!;

    protected override void OnStart() => UpdateButtons();

    [Inject]
    private void Listen(ShopOffersUpdatedSignal updated) => Subscribe(updated, UpdateButtons);

    private void UpdateButtons()
    {
        // Without this, each update would add buttons for the same offers again.
        Node.RemoveAllChildren();
        // Two types of call to action get no button. A type of null passes the filter.
        foreach (var offer in offers.GetCurrentOffers()
            .Where(offer => offer.CallToAction.Type is not ("none" or "crossSellingUri")))
            Container.Instantiate<CallToActionOfferButtonMediator>(offerButton, Node).Setup(offer);
    }
}
