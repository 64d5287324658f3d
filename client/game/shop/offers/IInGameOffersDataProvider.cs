namespace Tessary.Client.Game.Shop.Offers;

public interface IInGameOffersDataProvider
{
    IReadOnlyList<IInGameOffer> GetInGameOffers();

    /// <summary>The offer to which they belong.</summary>
    IOffer? GetOffer();

    /// <summary>Whether that offer runs; the list may still be on its way.</summary>
    bool InGameOffersAvailable();
}
