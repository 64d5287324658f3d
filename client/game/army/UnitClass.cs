using System.Collections.Concurrent;

namespace Tessary.Client.Game.Army;

/// <summary>A class of units, such as "light_melee". There is only one object for each id.</summary>
public sealed class UnitClass
{
    private static readonly ConcurrentDictionary<string, UnitClass> unitClassById = [];

    public static readonly UnitClass LightMelee = Register("light_melee", 0);
    public static readonly UnitClass LightRanged = Register("light_ranged", 1);
    public static readonly UnitClass Mage = Register("mage", 2);
    public static readonly UnitClass HeavyMelee = Register("heavy_melee", 3);
    public static readonly UnitClass HeavyRanged = Register("heavy_ranged", 4);
    public static readonly UnitClass None = Register("none", 0);

    private UnitClass(string id, int orderIndex) => (UnitClassId, OrderIndex) = (id, orderIndex);

    public static IEnumerable<UnitClass> AllClasses => unitClassById.Values.OrderBy(unitClass => unitClass.OrderIndex);

    public string UnitClassId { get; }
    public int OrderIndex { get; }

    /// <summary>Returns null for an empty id. Logs a warning for an unknown id, and creates a new unit class for it.</summary>
    public static UnitClass? UnitClassById(string? id)
    {
        if (string.IsNullOrEmpty(id))
            return null;
        if (unitClassById.TryGetValue(id, out var known))
            return known;

        Log.Warning("Unknown UnitClass: " + id);
        return Register(id, 0);
    }

    public override string ToString() => UnitClassId;

    private static UnitClass Register(string id, int orderIndex) => unitClassById.GetOrAdd(id, new UnitClass(id, orderIndex));
}
