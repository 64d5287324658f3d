namespace Tessary.Client.Game.Trade;

public interface ITradeOffersModel
{
    IReadOnlyList<TradeOffer> GetOtherPlayersOffers();

    IReadOnlyList<TradeOffer> GetOwnOffers();

    IReadOnlyList<TradeOffer> GetNPCOffers();

    float GetBaseTraderFee();

    /// <summary>Whole seconds until the wholesaler has other offers.</summary>
    int GetNPCOffersRemainingTime();
}
