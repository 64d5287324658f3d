namespace Tessary.Client.Game.Shop.Offers;

public sealed class OpenOfferCommand : Command<IOffer>;

/// <summary>
/// Requests the items of a sale in which the player pays with diamonds. The parameter is the id of the <see cref="IOffer"/>.
/// </summary>
public sealed class GetInGameOffersCommand : Command<int>;

public sealed class BuyInGameOfferCommand : Command<int>;
