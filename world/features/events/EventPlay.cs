namespace Tessary.World.Features;

/// <summary>How far a player is with the chests and prizes of a currency event.</summary>
internal sealed class EventPlay
{
    /// <summary>The event's id; 0 before the player's first event.</summary>
    public int Occasion { get; set; }

    /// <summary>How much payback the player has collected in this event. Payback is progress towards the next prize.</summary>
    public int Payback { get; set; }

    public int LastPayback { get; set; }

    public int PrizesWon { get; set; }

    /// <summary>Whether the event is over and its uncollected prizes have been saved for the player.</summary>
    public bool IsSettled { get; set; }

    public bool HasRoyalPass { get; set; }

    public int GrandPrizesClaimed { get; set; }

    public int RoyalPrizesClaimed { get; set; }

    /// <summary>The chests on offer, as indexes into <see cref="Theme.Chests"/>.</summary>
    public List<int> Offer { get; set; } = [];

    /// <summary>The day of the event, from 0, on which this data was last brought up to date.</summary>
    public int LastDay { get; set; }

    /// <summary>How often the player has exchanged today's exclusive reward.</summary>
    public int Exchanges { get; set; }
}
