using Tessary.Api.Records;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Trade;

/// <summary>An exchange that another player or the wholesaler offers, or that the player has offered.</summary>
public sealed class TradeOffer
{
    /// <param name="currentFee">A fraction of what is asked for, which only players who don't know the other's city pay.</param>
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

    /// <summary>Null for the wholesaler, who takes none.</summary>
    public Resource? Fee { get; }

    /// <summary>What accepting it costs, with the fee.</summary>
    public Resource Costs { get; }

    public Player? OfferingPlayer { get; }

    public bool NeedsExtraFee { get; }

    /// <summary>Accepting it soon frees the merchant who made it.</summary>
    public bool IsNewMerchantTrade { get; }

    /// <summary>In seconds, as it was sent.</summary>
    public int RemainingTime { get; }

    public override string ToString() =>
        $"Id: {Id} Offer: {OfferedResource} Demand: {RequestedResource} Player: {OfferingPlayer?.Name}";
}
