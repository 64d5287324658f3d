/*
 * Declares a signal without data, fired when InGameOffersModel receives offers.
 */
namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameOffersModelUpdatedSignal : Signal<InGameOffersModelUpdatedSignal>;
