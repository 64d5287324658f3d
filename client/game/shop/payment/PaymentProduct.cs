namespace Tessary.Client.Game.Shop.Payment;

/// <summary>What a store says of something it sells. Its kind and the store don't count when two are compared.</summary>
public sealed record PaymentProduct : IToJson
{
    public string ProductIdentifier { get; init; } = "";

    public string? Description { get; init; }

    public string? LocalizedTitle { get; init; }

    public string LocalizedPrice { get; init; } = "";

    public int PriceInCents { get; init; }

    public string? CurrencyCode { get; init; }

    public int PaymentProductType { get; init; }

    /// <summary>The store that reported it.</summary>
    public PaymentProviderTag ProviderTag { get; set; }

    private (string, string?, string?, string, int, string?) Compared =>
        (ProductIdentifier, Description, LocalizedTitle, LocalizedPrice, PriceInCents, CurrencyCode);

    public bool Equals(PaymentProduct? other) => other is not null && Compared == other.Compared;

    public override int GetHashCode() => Compared.GetHashCode();
}
