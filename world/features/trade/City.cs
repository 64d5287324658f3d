namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>When a trade offer of the player is next accepted or expires, in Unix seconds. 0 without offers.</summary>
    public long NextTradeTaken { get; set; }

    /// <summary>Which of the wholesaler's current offers the player has already accepted.</summary>
    public WholesaleVisit WholesaleVisit { get; set; } = new();

    public List<HiredMerchant> Merchants { get; set; } = [];
}

internal sealed class WholesaleVisit
{
    public long Period { get; set; }

    public List<int> Bought { get; set; } = [];
}

internal sealed class HiredMerchant
{
    public int Id { get; set; }

    public long HiredUntil { get; set; }

    public long BusyUntil { get; set; }

    /// <summary>
    /// When the next neighbour comes to trade with the merchant, in Unix seconds. The neighbour waits if the merchant is busy.
    /// </summary>
    public long NextCaller { get; set; }

    /// <summary>The id of the last notice about a trade with the merchant, or 0.</summary>
    public int LastNotice { get; set; }
}
