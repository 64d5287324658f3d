namespace Tessary.World.Features;

/// <summary>The enemies who live in the wild: one kind of each class, in three levels.</summary>
internal static class Outlaws
{
    private static readonly Unit[] Kinds =
    [
        new("mob_cutpurse", "Cutpurse", "light_melee", 1, "Was there a moment ago. So was your purse."),
        new("mob_poacher", "Poacher", "light_ranged", 1, "Never misses a deer, and has stopped looking whose it is."),
        new("mob_witch", "Bog Witch", "mage", 3, "The toads were volunteers, she says."),
        new("mob_tghm", "Bandit Brute", "heavy_melee", Units.MaxWeight, "Collects tolls on roads he never built."),
        new("mob_breaker", "Gate Breaker", "heavy_ranged", 4, "Knocks once, from very far away."),
    ];

    public static Unit[] All { get; } =
        [.. Enumerable.Range(1, 3).SelectMany(level => Kinds.Select(unit => unit with { Level = level }))];

    /// <summary>A band of enemies. Most squads are of one main kind, and every third squad is of another.</summary>
    /// <param name="lot">Any number; it chooses the main kind.</param>
    public static IEnumerable<BattleSquad> Band(int lot, int squads, int level, int size) =>
        from place in Enumerable.Range(0, squads)
        let unit = Of((lot % Kinds.Length + (place % 3 == 2 ? 3 : 0)) % Kinds.Length, level)
        select new BattleSquad(unit, Math.Max(1, size / unit.Weight));

    /// <param name="order">The index of the unit's class, from 0 for light melee to 4 for heavy ranged.</param>
    /// <param name="level">From 1 to 3.</param>
    public static Unit Of(int order, int level) => All[(level - 1) * Kinds.Length + order];
}
