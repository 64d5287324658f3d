using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

public interface ITradeModelDataProvider : ITradeOffersModel
{
    /// <summary>From 0 stars for a bad offer to 3 for a bargain. A fair offer has 2 stars.</summary>
    int GetStarsForOffer(TradeOffer offer);

    /// <summary>The value of what the player gets, divided by the value of what the player pays.</summary>
    float GetWeightedRatio(TradeOffer offer);

    /// <summary>The fee, as a fraction of the requested amount.</summary>
    float GetTraderFee();

    /// <summary>All goods that the player can trade.</summary>
    IReadOnlyList<ResourceType> GetFilterableResources();

    List<IGoodsInfo> GetTradableSentientGoods();

    List<IGoodsInfo> GetTradableAscendedGoods();

    bool IsPlayerAbleToTradeSentientGoods();

    /// <summary>The value of one unit of the offered good, measured in units of the demanded good.</summary>
    float GetResourceRatio(ResourceType offer, ResourceType demand);

    float GetMaxTradeRatio();

    float GetMinTradeRatio();
}

public sealed class TradeOffersDataProvider(
    ITradeOffersModel model, ITradeRatiosGetter ratios, IEffectsModelDataProvider effects, IResourceModelDataProvider resources,
    IGoodsInfoDataProvider goods, ICityModelDataProvider city) : ITradeModelDataProvider
{
    private const float BARGAIN_THRESHOLD = 1, EXPENSIVE_THRESHOLD = 0.65f;

    private static readonly (int Level, string Set)[] SentientGoods =
        [(3, "sentient_quality_1"), (4, "sentient_quality_2"), (5, "sentient_quality_3")];

    private static readonly (int Level, string Set)[] AscendedGoods =
        [(7, "ascended_quality_1"), (8, "ascended_quality_2"), (9, "ascended_quality_3")];

    private int TraderLevel => city.GetTrader()?.ActiveLevel() ?? 0;

    public IReadOnlyList<TradeOffer> GetOtherPlayersOffers() => model.GetOtherPlayersOffers();

    public IReadOnlyList<TradeOffer> GetOwnOffers() => model.GetOwnOffers();

    /// <summary>Sorted by the offered good. For each good, offers for coins come first, and then those for supplies.</summary>
    public IReadOnlyList<TradeOffer> GetNPCOffers() =>
    [
        .. model.GetNPCOffers()
            .OrderBy(offer => resources.GetOrderedResourceOrdinal(offer.OfferedResource.Type))
            .ThenBy(offer => offer.RequestedResource.Type == ResourceType.MONEY ? 0
                : offer.RequestedResource.Type == ResourceType.SUPPLIES ? 1 : 2),
    ];

    public float GetBaseTraderFee() => model.GetBaseTraderFee();

    public int GetNPCOffersRemainingTime() => model.GetNPCOffersRemainingTime();

    public int GetStarsForOffer(TradeOffer offer)
    {
        if (IsTwoStarRating(offer))
            return 2;
        return GetWeightedRatio(offer) switch
        {
            > BARGAIN_THRESHOLD => 3,
            >= EXPENSIVE_THRESHOLD => 1,
            _ => 0,
        };
    }

    public float GetWeightedRatio(TradeOffer offer) =>
        GetResourceRatio(offer.OfferedResource.Type, offer.Costs.Type) * ((float)offer.OfferedResource.Value / offer.Costs.Value);

    /// <summary>An effect that reduces the fee has a negative factor.</summary>
    public float GetTraderFee() =>
        GetBaseTraderFee() + (effects.GetFirstEffect(EffectActionName.TRADE_FEE_REDUCTION)?.Factor ?? 0);

    public IReadOnlyList<ResourceType> GetFilterableResources() =>
    [
        .. resources.GetResourceSet(ResourceSetId.BASIC_GOODS)
            .Concat(GetTradableSentientGoods().Select(good => good.GetResourceType()))
            .Concat(GetTradableAscendedGoods().Select(good => good.GetResourceType())).Distinct(),
    ];

    public List<IGoodsInfo> GetTradableSentientGoods() => GetTradableGoods(SentientGoods);

    public List<IGoodsInfo> GetTradableAscendedGoods() => GetTradableGoods(AscendedGoods);

    public bool IsPlayerAbleToTradeSentientGoods() => TraderLevel >= SentientGoods[0].Level;

    public float GetResourceRatio(ResourceType offer, ResourceType demand)
    {
        var offered = QualityOf(offer);
        var demanded = QualityOf(demand);
        return offered == demanded ? 1 : WorthOf(offered) / WorthOf(demanded);
    }

    public float GetMaxTradeRatio() => ratios.MaxRatio;

    public float GetMinTradeRatio() => ratios.MinRatio;

    private List<IGoodsInfo> GetTradableGoods((int Level, string Set)[] unlocks) =>
    [
        .. unlocks.Where(unlock => unlock.Level <= TraderLevel)
            .SelectMany(unlock => goods.GetGoodsInfosForResourceSet(ResourceSetId.CreateResourceSetIdForString(unlock.Set))),
    ];

    // Whether both sides are worth the same, with a tolerance of one unit of the requested good.
    private bool IsTwoStarRating(TradeOffer offer)
    {
        var ratio = GetResourceRatio(offer.OfferedResource.Type, offer.Costs.Type);
        var offered = (float)offer.OfferedResource.Value;
        var costs = (float)offer.Costs.Value;
        return ratio * ((offered + 1 / ratio) / costs) >= 1 && ratio * ((offered - 1 / ratio) / costs) <= 1;
    }

    private int QualityOf(ResourceType type) => resources.GetResourceConfiguration(type)?.Quality ?? 1;

    private float WorthOf(int quality) => MathF.Pow(ratios.QualityRatio, quality - 1);
}
