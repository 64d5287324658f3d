using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Trade;

/// <summary>A trade that is offered by another player, by the wholesaler or by the player.</summary>
public sealed class TradeOffer
{
    /// <param name="currentFee">
    /// The fee as a fraction of the requested amount. Offers from the player's fellowship and from discovered cities are free of
    /// the fee.
    /// </param>
    public TradeOffer(PlayerTradeVO vo, float currentFee)
    {
        Id = vo.id;
        OfferingPlayer = vo.trader is null ? null : new Player(vo.trader);
        OfferedResource = new Resource(vo.offer);
        RequestedResource = new Resource(vo.need);
        IsNewMerchantTrade = vo.isNewMerchantTrade;
        RemainingTime = vo.expiresIn;
        NeedsExtraFee = !vo.traderDiscovered && vo.feeRequired;
        Fee = RequestedResource * (NeedsExtraFee ? currentFee : 0);
        Costs = RequestedResource + Fee;
    }

    public TradeOffer(NPCTradeVO vo)
    {
        Id = vo.id;
        OfferedResource = new Resource(vo.offer);
        Costs = RequestedResource = vo switch
        {
            { need: { } need } => new Resource(need),
            { money: > 0 } => new Resource(ResourceType.MONEY, vo.money),
            { supplies: > 0 } => new Resource(ResourceType.SUPPLIES, vo.supplies),
            _ => throw new FormatException("unknown wholesaler request!"),
        };
    }

    public int Id { get; }

    public Resource OfferedResource { get; }

    public Resource RequestedResource { get; }

    /// <summary>Null for an offer of the wholesaler, who takes no fee.</summary>
    public Resource? Fee { get; }

    /// <summary>What the player pays for accepting the offer, including the fee.</summary>
    public Resource Costs { get; }

    public Player? OfferingPlayer { get; }

    public bool NeedsExtraFee { get; }

    /// <summary>Whether the offer was made through a merchant whom the seller has hired.</summary>
    public bool IsNewMerchantTrade { get; }

    /// <summary>The seconds until the offer ends, at the time when the server sent it. The number does not count down.</summary>
    public int RemainingTime { get; }

    public override string ToString() =>
        $"Id: {Id} Offer: {OfferedResource} Demand: {RequestedResource} Player: {OfferingPlayer?.Name}";
}
