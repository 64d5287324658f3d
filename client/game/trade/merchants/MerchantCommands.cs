using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

public sealed class RequestMerchantsUpdateCommand : Command;

public sealed class HireMerchantCommand : Command<int>;

/// <summary>Opens the window in which items shorten his wait.</summary>
public sealed class RequestMerchantsTimeReductionCommand : Command<Merchant>;

/// <summary>Ends a merchant's wait for diamonds.</summary>
public sealed class InstantFinishMerchantCommand : Command<int>;

/// <summary>
/// Takes the merchant's id, what the player gives and what he asks for, and what to do with the verdict: whether they traded.
/// </summary>
public sealed class CreateTradeWithMerchantCommand : Command<int, Resource, Resource, Action<bool>>;
