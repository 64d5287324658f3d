using Tessary.Api.Records;

namespace Tessary.Client.Game.Trade;

public interface ITradeOffersModel
{
    IReadOnlyList<TradeOffer> GetOtherPlayersOffers();

    IReadOnlyList<TradeOffer> GetOwnOffers();

    IReadOnlyList<TradeOffer> GetNPCOffers();

    float GetBaseTraderFee();

    /// <summary>The number of whole seconds until the wholesaler has new offers.</summary>
    int GetNPCOffersRemainingTime();
}

public interface ITradeOffersModelSetters
{
    void SetOtherPlayerOffers(List<PlayerTradeVO>? offers, float currentTradeFee);

    void SetOwnPlayerOffers(List<PlayerTradeVO>? offers);

    void RemoveOwnOffer(int id);

    void RemoveOffer(int id);

    /// <summary>Does nothing if the offer is null or already in the list.</summary>
    void AddOwnOffer(PlayerTradeVO? offer);

    /// <param name="fee">A fraction: 0.15 is 15%.</param>
    void SetBaseTraderFee(float fee);

    void SetNPCOffers(WholesalerVO wholesaler);
}

public sealed class TradeOffersModel(
    TradeOffersUpdatedSignal.Trigger othersUpdated, OwnTradeOffersUpdatedSignal.Trigger ownUpdated,
    NPCTradeOffersUpdatedSignal.Trigger wholesalerUpdated)
    : InvalidatableModel, ITradeOffersModel, ITradeOffersModelSetters
{
    private List<TradeOffer> otherPlayersOffers = [], ownOffers = [], npcOffers = [];
    private float baseTraderFee;
    private RemainingTime npcOffersRemainingTime = RemainingTime.ZERO;

    public IReadOnlyList<TradeOffer> GetOtherPlayersOffers() => otherPlayersOffers;

    public IReadOnlyList<TradeOffer> GetOwnOffers() => ownOffers;

    public IReadOnlyList<TradeOffer> GetNPCOffers() => npcOffers;

    public float GetBaseTraderFee() => baseTraderFee;

    public int GetNPCOffersRemainingTime() => npcOffersRemainingTime.GetRemainingWholeSeconds();

    public void SetOtherPlayerOffers(List<PlayerTradeVO>? offers, float currentTradeFee) =>
        ShowOthers(offers?.ConvertAll(offer => new TradeOffer(offer, currentTradeFee)) ?? []);

    public void SetOwnPlayerOffers(List<PlayerTradeVO>? offers) =>
        ShowOwn(offers?.ConvertAll(offer => new TradeOffer(offer, 0)) ?? []);

    public void RemoveOwnOffer(int id)
    {
        if (ownOffers.Exists(offer => offer.Id == id))
            ShowOwn(ownOffers.FindAll(offer => offer.Id != id));
    }

    public void RemoveOffer(int id) => ShowOthers(otherPlayersOffers.FindAll(offer => offer.Id != id));

    public void AddOwnOffer(PlayerTradeVO? offer)
    {
        if (offer is not null && !ownOffers.Exists(own => own.Id == offer.id))
            ShowOwn([.. ownOffers, new TradeOffer(offer, 0)]);
    }

    public void SetBaseTraderFee(float fee) => baseTraderFee = fee;

    public void SetNPCOffers(WholesalerVO wholesaler)
    {
        npcOffersRemainingTime = RemainingTime.CreateRemainingTimeFor(wholesaler.remainingTime);
        npcOffers = [];
        foreach (var trade in wholesaler.npcTrades ?? [])
        {
            try
            {
                npcOffers.Add(new TradeOffer(trade));
            }
            catch (FormatException nothingAsked)
            {
                Log.Error(nothingAsked.Message);
            }
        }

        wholesalerUpdated.Fire();
    }

    public override void Invalidate()
    {
        otherPlayersOffers = [];
        ownOffers = [];
        npcOffers = [];
        npcOffersRemainingTime = RemainingTime.ZERO;
    }

    private void ShowOthers(List<TradeOffer> offers) => othersUpdated.Fire(otherPlayersOffers = offers);

    private void ShowOwn(List<TradeOffer> offers) => ownUpdated.Fire(ownOffers = offers);
}
