namespace Tessary.Client.Game.Shop.Offers;

public interface IShopOfferModelDataManipulator
{
    void SetLastOpenedOfferTargetId(string? targetId);

    /// <summary>Replaces all offers. <see cref="ShopOffersExpiredSignal"/> fires when the first of them ends.</summary>
    void SetCurrentOffers(IReadOnlyList<IOffer> offers);
}

public interface IShopOfferModelDataProvider
{
    /// <summary>The marketing system's id of the offer or message that the player opened last.</summary>
    string? LastOpenedOfferTargetId { get; }

    IOffer? GetOfferByOfferId(string offerId);

    IOffer? GetOfferByCrmOfferTargetId(string crmTargetId);

    /// <summary>The offers in the order in which the server sent them.</summary>
    IReadOnlyList<IOffer> GetCurrentOffers();

    /// <summary>The sale of city expansions. It is returned even after its end, until the server sends other offers.</summary>
    IOffer? GetExpansionSaleOffer();

    bool IsExpansionSaleOfferRunning();
}

public sealed class ShopOffersModel(ShopOffersUpdatedSignal.Trigger updated, ShopOffersExpiredSignal.Trigger expired)
    : InvalidatableModel, IShopOfferModelDataProvider, IShopOfferModelDataManipulator
{
    private const string ExpansionSale = "expansions_discount_static_offer";

    private readonly CountDownTimer expiry = new();
    private IReadOnlyList<IOffer> offers = [];

    public string? LastOpenedOfferTargetId { get; private set; }

    public IOffer? GetOfferByOfferId(string offerId) => offers.FirstOrDefault(offer => offer.OfferId == offerId);

    public IOffer? GetOfferByCrmOfferTargetId(string crmTargetId) =>
        offers.FirstOrDefault(offer => offer.CallToAction.TargetId == crmTargetId);

    public IReadOnlyList<IOffer> GetCurrentOffers() => offers;

    public IOffer? GetExpansionSaleOffer() => GetOfferByOfferId(ExpansionSale);

    public bool IsExpansionSaleOfferRunning() => GetExpansionSaleOffer()?.RemainingTime.GetRemainingWholeSeconds() > 0;

    public void SetLastOpenedOfferTargetId(string? targetId) => LastOpenedOfferTargetId = targetId;

    public void SetCurrentOffers(IReadOnlyList<IOffer> offers)
    {
        expiry.Stop();
        this.offers = offers;
        updated.Fire();
        if (offers.Where(offer => SecondsOf(offer) > 0).MinBy(SecondsOf) is { } soonest)
            expiry.Start(SecondsOf(soonest), null, () => expired.Fire(soonest));
    }

    public override void Invalidate()
    {
        expiry.Stop();
        offers = [];
        LastOpenedOfferTargetId = null;
    }

    private static int SecondsOf(IOffer offer) => offer.RemainingTime.GetRemainingWholeSeconds();
}
