using Tessary.Api.Records;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>A merchant's terms at one level of the main hall.</summary>
/// <param name="TradeAmount">The largest amount that the merchant takes in one trade.</param>
public sealed record MerchantsConfigMetaData(int MainHallLevel, int TradeAmount, ResourceCollection HiringCost);

public sealed class MerchantsConfig(MerchantConfigVO vo)
{
    private readonly List<MerchantsConfigMetaData> merchantsConfigMetaData =
    [
        .. (vo.metadata ?? [])
            .Select(row => new MerchantsConfigMetaData(
                row.mainHallLevel, row.offerAmount, ResourceCollectionBuilder.From(row.hiringCosts)))
            .OrderBy(row => row.MainHallLevel),
    ];

    public int Id => vo.id;

    /// <summary>In seconds.</summary>
    public float HiringDuration => vo.hiringDuration;

    /// <summary>In seconds.</summary>
    public float CooldownDuration => vo.cooldownDuration;

    /// <summary>Returns the merchant's price and largest trade at this level of the main hall.</summary>
    public MerchantsConfigMetaData? GetCostForMainHallLevel(int mainHallLevel) =>
        merchantsConfigMetaData.Find(row => row.MainHallLevel == mainHallLevel)
        ?? (merchantsConfigMetaData.Exists(row => row.MainHallLevel > mainHallLevel)
            ? merchantsConfigMetaData[0]
            : merchantsConfigMetaData.LastOrDefault());
}
