namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The store's proof of a purchase.</summary>
public readonly record struct PaymentProviderReceipt(string? Id, string? Token, string? Signature);
