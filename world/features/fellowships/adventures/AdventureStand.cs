namespace Tessary.World.Features;

/// <summary>How far a fellowship has come in its adventure. Each fellowship has such a document.</summary>
[SavedAs("AdventureStand")]
internal sealed class AdventureStand
{
    public int Occasion { get; set; }

    /// <summary>From 1. After the third there is only the pit, which has no end.</summary>
    public int Stage { get; set; } = 1;

    /// <summary>The adventure's place in <see cref="AdventureSize.All"/>.</summary>
    public int Size { get; set; } = 1;

    /// <summary>Whether the stage is done, and its chest waits for a leader of the fellowship to open it.</summary>
    public bool IsStageDone { get; set; }

    /// <summary>The way that the leaders recommend, or "".</summary>
    public string Way { get; set; } = "";

    public int Points { get; set; }

    /// <summary>What is in the chests of the stage, by their ids and the players who gave it.</summary>
    public Dictionary<string, Dictionary<int, int>> Paid { get; set; } = [];

    /// <summary>Who has given anything on this stage.</summary>
    public HashSet<int> Helpers { get; set; } = [];

    /// <summary>The waypoints that are open in the pit.</summary>
    public List<string> Pit { get; set; } = [];

    /// <summary>How often computer-run fellows have given something.</summary>
    public int Gifts { get; set; }

    /// <summary>How earlier adventures ended, by their ids, for members who have yet to get their prizes.</summary>
    public Dictionary<int, AdventureResult> Results { get; set; } = [];

    public int In(AdventureChest chest) => Paid.GetValueOrDefault(chest.Id)?.Values.Sum() ?? 0;

    public IEnumerable<AdventureChest> ChestsOf(AdventurePlace place) => place.ChestsOn(Stage, AdventureSize.All[Size]);

    public bool IsFull(AdventurePlace place) => ChestsOf(place).All(chest => In(chest) >= chest.Amount);

    public bool IsOpen(AdventurePlace place) => Stage == AdventurePlace.PitStage
        ? Pit.Contains(place.Id)
        : place.After.Length == 0 || Array.Exists(AdventurePlace.Map, each => place.After.Contains(each.Id) && IsFull(each));
}
