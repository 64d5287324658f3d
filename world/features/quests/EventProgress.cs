namespace Tessary.World.Features;

/// <summary>How far a player is in the quests of a currency event.</summary>
internal sealed class EventProgress
{
    /// <summary>The event's id; 0 while there is none.</summary>
    public int Occasion { get; set; }

    public int Finished { get; set; }

    /// <summary>How many milestones were collected.</summary>
    public int Collected { get; set; }

    /// <summary>
    /// The first day on which the player can get another daily gift. Days are counted from 0, the first day of the event.
    /// </summary>
    public int Gifts { get; set; }
}
