namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// The id of the last adventure in which the player has helped to fill a chest. 0 if there is none, or if the prizes of that
    /// adventure have been given out.
    /// </summary>
    public int Adventure { get; set; }

    /// <summary>The id of the adventure whose quests the player has.</summary>
    public int AdventureOfQuests { get; set; }

    /// <summary>The id of the fellowship whose chest the player last helped to fill.</summary>
    public int AdventureFellowship { get; set; }

    /// <summary>The waypoint that the player looked at last.</summary>
    public string AdventurePlace { get; set; } = "";
}
