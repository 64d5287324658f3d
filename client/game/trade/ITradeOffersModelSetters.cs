using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Trade;

public interface ITradeOffersModelSetters
{
    void SetOtherPlayerOffers(List<PlayerTradeVO>? offers, float currentTradeFee);

    void SetOwnPlayerOffers(List<PlayerTradeVO>? offers);

    void RemoveOwnOffer(int id);

    void RemoveOffer(int id);

    /// <summary>Does nothing without an offer, or with one that is there already.</summary>
    void AddOwnOffer(PlayerTradeVO? offer);

    /// <param name="fee">A fraction: 0.15 is 15%.</param>
    void SetBaseTraderFee(float fee);

    void SetNPCOffers(WholesalerVO wholesaler);
}
