namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>
    /// When the first of the player's trade offers will be taken or run out, in Unix seconds; 0 if there is none.
    /// </summary>
    public long NextTradeTaken { get; set; }

    /// <summary>What was bought of the wholesaler's present offers.</summary>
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
}
