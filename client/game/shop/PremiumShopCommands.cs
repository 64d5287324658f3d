using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public sealed class OpenPremiumShopCommand : Command;

public sealed class OpenPremiumShopForGroupCommand : Command<CashShopGroupType>;

/// <summary>With the id of the offer to show first.</summary>
public sealed class OpenPremiumShopFocusOfferCommand : Command<string>;

/// <summary>Opens the store behind the window.</summary>
public sealed class PremiumShopShopServiceOpenShopCommand : Command;

/// <summary>Asks the store for the prices of products that it was not asked for when it opened.</summary>
public sealed class PremiumShopRenewPricesCommand : Command;

public sealed class PremiumShopBuyProductCommand : Command<ICashShopBrixProduct>;

public sealed class UpdateCashShopPricesCommand : Command<IReadOnlyList<PaymentProduct>>;

public sealed class PremiumShopRequestCashShopConfigurationCommand : Command;

/// <summary>Whether the resources are asked for anew after the next purchase.</summary>
public sealed class SetResourceQueryingForNextPurchaseCommand : Command<bool>;
