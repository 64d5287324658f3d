/*
 * Declares a signal, without arguments, about the in-game offers model.
 */
namespace Tessary.Client.Game.Shop.InGame;

public sealed class InGameOffersModelUpdatedSignal : Signal<InGameOffersModelUpdatedSignal>;
