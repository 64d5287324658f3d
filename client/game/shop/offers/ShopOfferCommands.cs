namespace Tessary.Client.Game.Shop.Offers;

public sealed class OpenOfferCommand : Command<IOffer>;

/// <summary>
/// Requests the in-game offers of the <see cref="IOffer"/> with the given id. The player pays for in-game offers with diamonds.
/// </summary>
public sealed class GetInGameOffersCommand : Command<int>;

public sealed class BuyInGameOfferCommand : Command<int>;
