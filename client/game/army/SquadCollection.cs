namespace Tessary.Client.Game.Army;

/// <summary>The player's squads, in the order in which they were first added. All levels of a unit share one squad.</summary>
public sealed class SquadCollection
{
    private readonly OrderedDictionary<string, ISquad> map = [];

    public int Size => map.Count;

    public IEnumerable<ISquad> GetIterator() => map.Values;

    public ISquad? Get(IUnitConfig unitConfig) => map.GetValueOrDefault(unitConfig.BaseName);

    /// <summary>Adds units to the squad of the same type. A negative number of units makes the squad smaller.</summary>
    public void Add(ISquad squad)
    {
        if (Get(squad.UnitConfig) is not { } stored)
            map.Add(squad.UnitConfig.BaseName, squad);
        else if ((stored.UnitsNum += squad.UnitsNum) == 0)
            Remove(squad.UnitConfig);
    }

    /// <summary>Changes the type of a squad's units. If the new type already has a squad, the two squads are merged.</summary>
    public void Upgrade(IUnitConfig current, IUnitConfig upgraded)
    {
        if (Get(current) is not { } squad)
            return;

        var place = map.IndexOf(current.BaseName);
        map.RemoveAt(place);
        squad.UnitConfig = upgraded;
        if (Get(upgraded) is null)
            map.Insert(place, upgraded.BaseName, squad);
        else
            Add(squad);
    }

    public void Remove(IUnitConfig unitConfig) => map.Remove(unitConfig.BaseName);

    public void Clear() => map.Clear();
}
