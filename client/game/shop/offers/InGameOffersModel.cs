namespace Tessary.Client.Game.Shop.Offers;

public interface IInGameOffersDataProvider
{
    IReadOnlyList<IInGameOffer> GetInGameOffers();

    /// <summary>
    /// The current sale in which the player pays with diamonds, or null. <see cref="GetInGameOffers"/> returns its items.
    /// </summary>
    IOffer? GetOffer();

    /// <summary>Whether a sale is running in which the player pays with diamonds. Its items may not be loaded yet.</summary>
    bool InGameOffersAvailable();
}

public interface IInGameOffersManipulator
{
    void SetOffers(IReadOnlyList<IInGameOffer> offers);
}

public sealed class InGameOffersModel(IShopOfferModelDataProvider shopOffers, InGameOffersModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IInGameOffersDataProvider, IInGameOffersManipulator
{
    private IReadOnlyList<IInGameOffer> offers = [];

    public IReadOnlyList<IInGameOffer> GetInGameOffers() => offers;

    public IOffer? GetOffer() => shopOffers.GetCurrentOffers().FirstOrDefault(offer => offer.IsInGameOffer());

    public bool InGameOffersAvailable() => GetOffer() is { } offer && !offer.RemainingTime.IsOver();

    public void SetOffers(IReadOnlyList<IInGameOffer> offers)
    {
        this.offers = offers;
        updated.Fire();
    }

    public override void Invalidate() => offers = [];
}
