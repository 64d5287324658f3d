using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

public sealed class RequestMerchantsUpdateCommand : Command;

public sealed class HireMerchantCommand : Command<int>;

/// <summary>Opens the window in which the player uses items to shorten a merchant's wait after a trade.</summary>
public sealed class RequestMerchantsTimeReductionCommand : Command<Merchant>;

/// <summary>Pays diamonds, so that a merchant can trade again immediately.</summary>
public sealed class InstantFinishMerchantCommand : Command<int>;

/// <summary>
/// The arguments are the merchant's id, what the player gives, what the player gets, and a callback for the outcome.
/// </summary>
public sealed class CreateTradeWithMerchantCommand : Command<int, Resource, Resource, Action<bool>>;
