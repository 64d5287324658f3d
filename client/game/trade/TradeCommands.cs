using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

public sealed class RequestTradeOffersCommand : Command;

public sealed class RequestOwnTradeOffersCommand : Command;

/// <summary>The parameters are the offered good and the demanded good.</summary>
public sealed class CreateOfferCommand : Command<Resource, Resource>;

public sealed class DeleteOwnOfferCommand : Command<int>;

public sealed class AcceptTradeCommand : Command<TradeOffer>;

public sealed class RequestNPCOffersCommand : Command;

public sealed class RequestAcceptNPCOfferCommand : Command<int>;
