namespace Tessary.Client.Game.Shop.Offers;

public sealed class OpenOfferCommand : Command<IOffer>;

/// <summary>With the id of the offer that they belong to.</summary>
public sealed class GetInGameOffersCommand : Command<int>;

public sealed class BuyInGameOfferCommand : Command<int>;
