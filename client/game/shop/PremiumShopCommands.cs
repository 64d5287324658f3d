using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

public sealed class OpenPremiumShopCommand : Command;

public sealed class OpenPremiumShopForGroupCommand : Command<CashShopGroupType>;

/// <summary>Opens the shop and shows the offer with the given id first.</summary>
public sealed class OpenPremiumShopFocusOfferCommand : Command<string>;

/// <summary>Connects the shop to the payment provider, the store, which reports prices and carries out purchases.</summary>
public sealed class PremiumShopShopServiceOpenShopCommand : Command;

/// <summary>Asks the store for all prices again, because there are products whose prices are not known yet.</summary>
public sealed class PremiumShopRenewPricesCommand : Command;

public sealed class PremiumShopBuyProductCommand : Command<ICashShopBrixProduct>;

public sealed class UpdateCashShopPricesCommand : Command<IReadOnlyList<PaymentProduct>>;

public sealed class PremiumShopRequestCashShopConfigurationCommand : Command;

/// <summary>Sets whether the client refreshes the resources after the next purchase, until the diamonds arrive.</summary>
public sealed class SetResourceQueryingForNextPurchaseCommand : Command<bool>;
