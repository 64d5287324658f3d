namespace Tessary.Client.Game.Shop;

/// <summary>Products that are sold under one tab.</summary>
public interface ICashShopGroup
{
    string Title { get; }

    string TabTitle { get; }

    string SaleName { get; }

    /// <summary>That of the first product.</summary>
    string OfferId { get; }

    CashShopGroupType Type { get; }

    IReadOnlyList<ICashShopBrixProduct> Products { get; }

    /// <summary>Seconds until the sale ends, or else the bonus of a product; 0 if neither does.</summary>
    float GetAnyRemainingTimeForCountdown();
}
