/*
 * Lets a caller replace the list of in-game offers.
 */
namespace Tessary.Client.Game.Shop.Offers;

public interface IInGameOffersManipulator
{
    void SetOffers(IReadOnlyList<IInGameOffer> offers);
}
