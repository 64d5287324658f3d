/*
 * Models two ways to trade. TradeVO holds what both sides exchange, and its subclasses add either
 * fixed costs or the trading player. The merchant types stand apart: a config holds a list of
 * metadata entries, while MerchantVO holds the current state, times, costs and amount of one
 * merchant.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class MerchantConfigVO : AbstractVO
{
    public int id, hiringDuration, cooldownDuration;
    public List<MerchantMetadataVO> metadata;
}

/// <summary>
/// An entry pairs a main hall level with costs and an amount, so a reader picks the entry by level
/// before using either.
/// </summary>
public sealed class MerchantMetadataVO : AbstractVO
{
    public int mainHallLevel;
    public CityResourceVO hiringCosts;
    public int offerAmount;
}

public sealed class MerchantVO : AbstractVO
{
    public int id;
    public string state;
    public int availableIn, timeLeft;
    public CityResourceVO costs;
    public int offerAmount;
}

public sealed class TradeRatiosVO : AbstractVO { public double trade_quality_ratio, trade_min_ratio, trade_max_ratio; }

public class TradeVO : AbstractVO { public int id; public CityGoodVO offer, need; }

public sealed class NPCTradeVO : TradeVO { public int money, supplies; }

/// <summary>
/// The trader is held as a whole PlayerVO, so check it for null before reading it; the three flags
/// are false unless set.
/// </summary>
public sealed class PlayerTradeVO : TradeVO
{
    public PlayerVO trader;
    public int expiresIn;
    public bool traderDiscovered, feeRequired, isNewMerchantTrade;
}

public sealed class WholesalerVO : AbstractVO { public int remainingTime; public List<NPCTradeVO> npcTrades; }
