namespace Tessary.Client.Game.Shop;

[Unbuilt]
public sealed class OpenPremiumShopCommand : Command;

/// <summary>Whether the resources are asked for anew after the next purchase.</summary>
[Unbuilt]
public sealed class SetResourceQueryingForNextPurchaseCommand : Command<bool>;
