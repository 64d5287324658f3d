namespace Tessary.Client.Game.Shop.Payment;

/// <summary>How far the payment of a purchase has got.</summary>
public readonly record struct PaymentPurchaseSession(long SessionId, string? Token, string? State);
