namespace Tessary.Client.Game.Shop.Offers;

/// <summary>With the id of the offer that they belong to.</summary>
public sealed class GetInGameOffersCommand : Command<int>;

public sealed class BuyInGameOfferCommand : Command<int>;
