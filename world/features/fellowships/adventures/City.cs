namespace Tessary.World.Features;

partial class City
{
    /// <summary>The adventure in which the player last gave something, by its id, until its prizes are given.</summary>
    public int Adventure { get; set; }

    /// <summary>The adventure whose quests the player has, by its id.</summary>
    public int AdventureOfQuests { get; set; }

    /// <summary>The fellowship that it was given for.</summary>
    public int AdventureFellowship { get; set; }

    /// <summary>The waypoint that the player looked at last.</summary>
    public string AdventurePlace { get; set; } = "";
}
