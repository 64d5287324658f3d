using System.Collections.Concurrent;

namespace Tessary.Client.Core.Accounts;

/// <summary>A race of the game. Each id has only one object, so races can be compared by reference.</summary>
public sealed class Race
{
    private static readonly ConcurrentDictionary<string, Race> stringRaceDict = [];

    public static readonly Race All = Register("all");
    public static readonly Race None = Register("none");
    public static readonly Race Humans = Register("humans", isMainRace: true);
    public static readonly Race Elves = Register("elves", isMainRace: true);
    public static readonly Race Dwarfs = Register("dwarfs");
    public static readonly Race Fairies = Register("fairies");
    public static readonly Race Orcs = Register("orcs");
    public static readonly Race WoodElves = Register("gr4");
    public static readonly Race Sorcerers = Register("gr5");
    public static readonly Race Halflings = Register("gr6");
    public static readonly Race Elementals = Register("gr7");
    public static readonly Race Amuni = Register("gr8");
    public static readonly Race Constructs = Register("gr9");
    public static readonly Race Tessary = Register("gr10");
    public static readonly Race chapter17 = Register("ch17");
    public static readonly Race chapter18 = Register("ch18");
    public static readonly Race chapter19 = Register("ch19");
    public static readonly Race chapter20 = Register("ch20");
    public static readonly Race Neutral = Register("neutral");

    private readonly string raceId;
    private readonly bool isMainRace;

    private Race(string raceId, bool isMainRace) => (this.raceId, this.isMainRace) = (raceId, isMainRace);

    /// <summary>Returns null for an empty id. For an unknown id, logs a warning and creates a new race.</summary>
    public static Race? RaceForString(string? id)
    {
        if (string.IsNullOrEmpty(id))
            return null;
        if (stringRaceDict.TryGetValue(id, out var known))
            return known;
        Log.Warning("Unknown Race: " + id);
        return Register(id);
    }

    /// <summary>Whether a player's own city can be of this race.</summary>
    public bool IsMainRace() => isMainRace;

    public string GetRaceId() => raceId;

    public override string ToString() => raceId;

    private static Race Register(string id, bool isMainRace = false) => stringRaceDict.GetOrAdd(id, new Race(id, isMainRace));
}
