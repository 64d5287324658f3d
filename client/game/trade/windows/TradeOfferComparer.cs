/*
 * Orders trade offers by a list of keys, of which the first that differs decides.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Trade.Windows;

/// <summary>Puts the offers that suit the player best last.</summary>
public sealed class TradeOfferComparer(ITradeModelDataProvider trades, IResourceModelDataProvider resources) : IComparer<TradeOffer>
{
    private const int RATIO_PRECISION = 100_000;

    public int Compare(TradeOffer? x, TradeOffer? y)
    {
        // Handles nulls before any member is read: null sorts before an offer, and two nulls are
        // equal.
        if (x is null || y is null)
            return Comparer<object>.Default.Compare(x, y);
        // False sorts before true, so affordable offers come later. Where y stands before x the
        // order is reversed: a lower ordinal or a shorter remaining time comes later.
        ReadOnlySpan<int> keys =
        [
            resources.HasEnoughResourceFor(x.Costs).CompareTo(resources.HasEnoughResourceFor(y.Costs)),
            RoundedRatio(x).CompareTo(RoundedRatio(y)),
            x.OfferedResource.Value.CompareTo(y.OfferedResource.Value),
            Ordinal(y.OfferedResource).CompareTo(Ordinal(x.OfferedResource)),
            x.IsNewMerchantTrade.CompareTo(y.IsNewMerchantTrade),
            Ordinal(y.RequestedResource).CompareTo(Ordinal(x.RequestedResource)),
            y.RemainingTime.CompareTo(x.RemainingTime),
        ];
        foreach (var key in keys)
        {
            if (key != 0)
                return key;
        }

        return 0;
    }

    /// <summary>
    /// Whole numbers keep tiny float differences from deciding: 0.500001 and 0.5 both give 50000.
    /// </summary>
    private long RoundedRatio(TradeOffer offer) => (long)MathF.Round(trades.GetWeightedRatio(offer) * RATIO_PRECISION);

    private int Ordinal(Resource resource) => resources.GetOrderedResourceOrdinal(resource.Type);
}
