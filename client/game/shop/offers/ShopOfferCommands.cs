namespace Tessary.Client.Game.Shop.Offers;

public sealed class OpenOfferCommand : Command<IOffer>;

/// <summary>Requests everything that an offer sells for diamonds. The number is the offer's id.</summary>
public sealed class GetInGameOffersCommand : Command<int>;

public sealed class BuyInGameOfferCommand : Command<int>;
