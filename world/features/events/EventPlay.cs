namespace Tessary.World.Features;

/// <summary>How far a player is with the chests and prizes of a currency event.</summary>
internal sealed class EventPlay
{
    /// <summary>The event's id; 0 before the first.</summary>
    public int Occasion { get; set; }

    /// <summary>All the payback that chests have brought.</summary>
    public int Payback { get; set; }

    public int LastPayback { get; set; }

    public int PrizesWon { get; set; }

    /// <summary>The event is over, and what it still owed has been paid.</summary>
    public bool IsSettled { get; set; }

    public bool HasRoyalPass { get; set; }

    public int GrandPrizesClaimed { get; set; }

    public int RoyalPrizesClaimed { get; set; }

    /// <summary>The chests on offer, by their place in the theme's list.</summary>
    public List<int> Offer { get; set; } = [];

    /// <summary>The last day of the event, counted from 0, that brought a charge.</summary>
    public int LastDay { get; set; }

    /// <summary>How often the player has exchanged the exclusive reward of that day.</summary>
    public int Exchanges { get; set; }
}
