namespace Tessary.World.Features;

partial class City
{
    /// <summary>The id of an adventure in which the player has helped and will get prizes; 0 if there is none.</summary>
    public int Adventure { get; set; }

    /// <summary>The id of the adventure whose quests the player has.</summary>
    public int AdventureOfQuests { get; set; }

    /// <summary>The id of the fellowship that decides which prizes the player gets for the adventure.</summary>
    public int AdventureFellowship { get; set; }

    /// <summary>The waypoint that the player looked at last.</summary>
    public string AdventurePlace { get; set; } = "";
}
