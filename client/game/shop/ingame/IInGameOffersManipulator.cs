/*
 * Receives the list of diamond offers that InGameOffersController builds from server replies.
 */
namespace Tessary.Client.Game.Shop.InGame;

public interface IInGameOffersManipulator
{
    void SetOffers(IReadOnlyList<IInGameOffer> offers);
}
