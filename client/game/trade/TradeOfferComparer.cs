using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade;

/// <summary>
/// Sorts offers from the worst to the best for the player. Caches the offers' ranks, so create a new comparer for each sort.
/// </summary>
public sealed class TradeOfferComparer(ITradeModelDataProvider trades, IResourceModelDataProvider resources)
    : IComparer<TradeOffer>
{
    private const int RATIO_PRECISION = 100_000;

    private readonly Dictionary<TradeOffer, (bool, long, int, int, bool, int, int)> ranks = new(
        ReferenceEqualityComparer.Instance);

    public int Compare(TradeOffer? x, TradeOffer? y) =>
        x is null || y is null ? Comparer<object>.Default.Compare(x, y) : RankOf(x).CompareTo(RankOf(y));

    private (bool CanPay, long Ratio, int Amount, int Offered, bool IsNew, int Requested, int Time) RankOf(TradeOffer offer)
    {
        if (!ranks.TryGetValue(offer, out var rank))
        {
            ranks[offer] = rank = (
                resources.HasEnoughResourceFor(offer.Costs),
                (long)MathF.Round(trades.GetWeightedRatio(offer) * RATIO_PRECISION),
                offer.OfferedResource.Value,
                -resources.GetOrderedResourceOrdinal(offer.OfferedResource.Type),
                offer.IsNewMerchantTrade,
                -resources.GetOrderedResourceOrdinal(offer.RequestedResource.Type),
                -offer.RemainingTime);
        }

        return rank;
    }
}
