namespace Tessary.World.Features;

/// <summary>How far a fellowship has come in its adventure. The world saves one such object for each fellowship.</summary>
[SavedAs("AdventureStand")]
internal sealed class AdventureStand
{
    public int Occasion { get; set; }

    /// <summary>Counted from 1. The fourth stage is the endless pit.</summary>
    public int Stage { get; set; } = 1;

    /// <summary>The adventure's size, as an index into <see cref="AdventureSize.All"/>.</summary>
    public int Size { get; set; } = 1;

    /// <summary>Whether the stage is done, and its prizes wait for a leader of the fellowship to collect them.</summary>
    public bool IsStageDone { get; set; }

    /// <summary>The route that the leaders recommend; "" if they recommend none.</summary>
    public string Way { get; set; } = "";

    public int Points { get; set; }

    /// <summary>How much each player has given to each chest of the stage, by the ids of the chests and players.</summary>
    public Dictionary<string, Dictionary<int, int>> Paid { get; set; } = [];

    /// <summary>The players who have given something in this stage.</summary>
    public HashSet<int> Helpers { get; set; } = [];

    /// <summary>The open waypoints in the endless pit, which is the last stage.</summary>
    public List<string> Pit { get; set; } = [];

    /// <summary>How many gifts from computer-run members were due so far. Some of these gifts may have been skipped.</summary>
    public int Gifts { get; set; }

    /// <summary>
    /// The results of earlier adventures, by adventure id. They are kept for members who have not got their prizes yet.
    /// </summary>
    public Dictionary<int, AdventureResult> Results { get; set; } = [];

    public int In(AdventureChest chest) => Paid.GetValueOrDefault(chest.Id)?.Values.Sum() ?? 0;

    public IEnumerable<AdventureChest> ChestsOf(AdventurePlace place) => place.ChestsOn(Stage, AdventureSize.All[Size]);

    public bool IsFull(AdventurePlace place) => ChestsOf(place).All(chest => In(chest) >= chest.Amount);

    public bool IsOpen(AdventurePlace place) => Stage == AdventurePlace.PitStage
        ? Pit.Contains(place.Id)
        : place.After.Length == 0 || Array.Exists(AdventurePlace.Map, each => place.After.Contains(each.Id) && IsFull(each));
}
