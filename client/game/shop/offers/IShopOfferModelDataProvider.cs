namespace Tessary.Client.Game.Shop.Offers;

[Unbuilt]
public interface IShopOfferModelDataProvider
{
    IOffer? GetOfferByOfferId(string offerId);

    /// <summary>Stays after it has run out, until the server sends other offers.</summary>
    IOffer? GetExpansionSaleOffer();

    bool IsExpansionSaleOfferRunning();
}
