using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Trade;

public interface ITradeModelDataProvider : ITradeOffersModel
{
    /// <summary>From 0 for a bad offer to 3 for a bargain; 2 are a fair one.</summary>
    int GetStarsForOffer(TradeOffer offer);

    /// <summary>What accepting brings for each unit paid, counted by the goods' qualities.</summary>
    float GetWeightedRatio(TradeOffer offer);

    /// <summary>A fraction of what is asked for.</summary>
    float GetTraderFee();

    /// <summary>All goods that the player may trade.</summary>
    IReadOnlyList<ResourceType> GetFilterableResources();

    List<IGoodsInfo> GetTradableSentientGoods();

    List<IGoodsInfo> GetTradableAscendedGoods();

    bool IsPlayerAbleToTradeSentientGoods();

    /// <summary>How many of the demanded good one of the offered is worth.</summary>
    float GetResourceRatio(ResourceType offer, ResourceType demand);

    float GetMaxTradeRatio();

    float GetMinTradeRatio();
}
