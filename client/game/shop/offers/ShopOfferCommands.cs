namespace Tessary.Client.Game.Shop.Offers;

public sealed class OpenOfferCommand : Command<IOffer>;
