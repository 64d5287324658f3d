namespace Tessary.Client.Game.Shop.Offers;

public interface IShopOfferModelDataProvider
{
    /// <summary>The target of the offer or message that the player opened last.</summary>
    string? LastOpenedOfferTargetId { get; }

    IOffer? GetOfferByOfferId(string offerId);

    IOffer? GetOfferByCrmOfferTargetId(string crmTargetId);

    /// <summary>In the server's order.</summary>
    IReadOnlyList<IOffer> GetCurrentOffers();

    /// <summary>Stays after it has run out, until the server sends other offers.</summary>
    IOffer? GetExpansionSaleOffer();

    bool IsExpansionSaleOfferRunning();
}
