namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// A product as its store describes it. Comparisons ignore <see cref="PaymentProductType"/> and <see cref="ProviderTag"/>.
/// </summary>
public sealed record PaymentProduct : IToJson
{
    public string ProductIdentifier { get; init; } = "";

    public string? Description { get; init; }

    public string? LocalizedTitle { get; init; }

    public string LocalizedPrice { get; init; } = "";

    public int PriceInCents { get; init; }

    public string? CurrencyCode { get; init; }

    public int PaymentProductType { get; init; }

    /// <summary>The store that sells the product.</summary>
    public PaymentProviderTag ProviderTag { get; set; }

    private (string, string?, string?, string, int, string?) Compared =>
        (ProductIdentifier, Description, LocalizedTitle, LocalizedPrice, PriceInCents, CurrencyCode);

    public bool Equals(PaymentProduct? other) => other is not null && Compared == other.Compared;

    public override int GetHashCode() => Compared.GetHashCode();
}
