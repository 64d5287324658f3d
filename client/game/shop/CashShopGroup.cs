using Tessary.Api.Records;

namespace Tessary.Client.Game.Shop;

public enum CashShopGroupType
{
    /// <summary>A group that sells diamonds for real money.</summary>
    NORMAL,
    PACKAGES,
}

/// <summary>Products that are sold under one tab.</summary>
public interface ICashShopGroup
{
    string Title { get; }

    string TabTitle { get; }

    string SaleName { get; }

    /// <summary>The id of the first product's offer.</summary>
    string OfferId { get; }

    CashShopGroupType Type { get; }

    IReadOnlyList<ICashShopBrixProduct> Products { get; }

    /// <summary>
    /// The seconds until the sale ends. Without a sale, the seconds until a product's bonus ends, or 0 if there is no bonus.
    /// </summary>
    float GetAnyRemainingTimeForCountdown();
}

public sealed class CashShopGroup(CashShopProductGroupVO vo, IReadOnlyList<ICashShopBrixProduct> products) : ICashShopGroup
{
    private readonly DateTime? saleEnd = vo.remainingTime > 0 ? GameClock.UtcNow.AddSeconds(vo.remainingTime) : null;

    public string Title => vo.windowTitle ?? "";
    public string TabTitle => vo.tabTitle ?? "";
    public string SaleName => vo.saleName ?? "";
    public string OfferId => products.Count > 0 ? products[0].OfferId : "";
    public CashShopGroupType Type { get; } = Enum.Parse<CashShopGroupType>(vo.type, ignoreCase: true);
    public IReadOnlyList<ICashShopBrixProduct> Products => products;

    public float GetAnyRemainingTimeForCountdown()
    {
        var end = saleEnd ?? products.Where(product => product.BonusUntil >= 1)
            .Select(product => (DateTime?)DateTime.UnixEpoch.AddSeconds(product.BonusUntil)).FirstOrDefault();
        return end is { } moment ? (float)Math.Max((moment - GameClock.UtcNow).TotalSeconds, 0) : 0;
    }
}
