namespace Tessary.World.Features;

/// <summary>A notice that tells a player what has happened, such as help from a neighbour or the end of a season.</summary>
internal sealed class Notice
{
    public const string
        Polished = "neighborly_help", TradeAccepted = "trade_accepted", MerchantTraded = "traded_with_merchant",
        CauldronBrewing = "cauldron_brewing", CauldronEnd = "cauldron_end", SeasonChest = "season_pass_daily_chest_collected",
        SeasonEnd = "season_pass_end_rewards_collected",
        WonderHelped = "aw_research_contributed", WonderDone = "aw_research_finished",
        FellowshipJoined = "guild_joined", FellowshipLeft = "guild_left";

    public int Id { get; set; }

    public string Type { get; set; } = "";

    /// <summary>The id of the other player whom the notice is about, or 0.</summary>
    public int Player { get; set; }

    public long Happened { get; set; }

    public bool IsRead { get; set; }

    /// <summary>The name of the building, wonder or fellowship that the notice is about.</summary>
    public string Name { get; set; } = "";

    public int Building { get; set; }

    /// <summary>How many knowledge points the other player has given to a wonder.</summary>
    public int Points { get; set; }

    public string Gave { get; set; } = "";

    public int GaveAmount { get; set; }

    public string Got { get; set; } = "";

    public int GotAmount { get; set; }
}
