namespace Tessary.Client.Game.Shop;

public sealed class OpenPremiumShopCommand : Command;

/// <summary>Whether the resources are asked for anew after the next purchase.</summary>
public sealed class SetResourceQueryingForNextPurchaseCommand : Command<bool>;
