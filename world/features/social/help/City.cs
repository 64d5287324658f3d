namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// Buildings whose culture counts twice towards the city's culture bonus because neighbours have helped. The values say until
    /// when, in Unix seconds.
    /// </summary>
    public Dictionary<int, long> AdmiredUntil { get; set; } = [];

    /// <summary>
    /// How often neighbours have helped the main hall since the player last collected coins there. Each help leaves some coins.
    /// </summary>
    public int HelpedHall { get; set; }

    /// <summary>How many chests the player has got for helping neighbours, but not opened yet.</summary>
    public int HelpChests { get; set; }

    /// <summary>How many of the next constructions will take less time because neighbours have helped.</summary>
    public int HelpedBuilders { get; set; }

    /// <summary>When a computer-run member of the player's fellowship can help next, in Unix seconds.</summary>
    public long NextHelp { get; set; }
}
