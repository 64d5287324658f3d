namespace Tessary.Client.Game.Shop.Payment;

/// <summary>What the store says of something it sells.</summary>
public sealed record PaymentProduct(string ProductIdentifier, int PriceInCents, string LocalizedPrice, string CurrencyCode)
{
    public float Price => PriceInCents / 100f;
}
