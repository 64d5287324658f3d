using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public sealed class OpenPremiumShopCommand : Command;

public sealed class OpenPremiumShopForGroupCommand : Command<CashShopGroupType>;

/// <summary>Opens the shop and shows the offer with the given id first.</summary>
public sealed class OpenPremiumShopFocusOfferCommand : Command<string>;

/// <summary>Opens the connection to the payment provider, which reports prices and carries out purchases.</summary>
public sealed class PremiumShopShopServiceOpenShopCommand : Command;

/// <summary>Requests all prices from the payment provider again, because some products have no price yet.</summary>
public sealed class PremiumShopRenewPricesCommand : Command;

public sealed class PremiumShopBuyProductCommand : Command<ICashShopBrixProduct>;

public sealed class UpdateCashShopPricesCommand : Command<IReadOnlyList<PaymentProduct>>;

public sealed class PremiumShopRequestCashShopConfigurationCommand : Command;

/// <summary>
/// Sets whether the client repeatedly reloads the player's resources after the next purchase, to wait for the new diamonds.
/// </summary>
public sealed class SetResourceQueryingForNextPurchaseCommand : Command<bool>;
