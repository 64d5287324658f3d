namespace Tessary.World.Features;

/// <summary>The research tree, column by column.</summary>
internal static class Technologies
{
    public static readonly Technology[] All =
    [
        new(1, "root", "A New Beginning", "Someone drove a stake into the ground and said: here."),
        .. FullChapters.Columns.Concat(ShortChapters.Columns)
            .SelectMany((column, index) => column.Select(technology => technology with { Column = index + 1 })),
    ];

    private static readonly ILookup<int, Technology> ByColumn = All.ToLookup(technology => technology.Column);

    private static readonly Dictionary<(string, int), Technology> ByUnlock =
        All.SelectMany(technology => technology.Unlocks, (technology, unlock) => (technology, unlock))
            .ToDictionary(pair => pair.unlock, pair => pair.technology);

    public static Technology? Find(People people, string? id) => Array.Find(All, technology => technology.IdFor(people) == id);

    public static IEnumerable<Technology> ParentsOf(Technology technology) => ByColumn[technology.Column - 1]
        .Where(parent => technology.After.Length == 0 || technology.After.Contains(parent.Key));

    public static IEnumerable<Technology> ChildrenOf(Technology technology) => ByColumn[technology.Column + 1]
        .Where(child => child.After.Length == 0 || child.After.Contains(technology.Key));

    public static IEnumerable<Blueprint> UnlockedBy(Technology technology, People people) =>
        technology.Unlocks.Select(unlock => Blueprints.Get(people, unlock.Design, unlock.Level))
            .Concat(Blueprints.All.Where(each =>
                each.People == people && each.Level == 1 && each.Design.Technology == technology.Key));

    /// <summary>
    /// The technology that unlocks exactly this level of a building. Null if the level needs no research of its own.
    /// </summary>
    public static Technology? Unlocking(Blueprint blueprint) =>
        ByUnlock.GetValueOrDefault((blueprint.Design.Key, blueprint.Level))
        ?? (blueprint.Level == 1 && blueprint.Design.Technology is { } key
            ? Array.Find(All, technology => technology.Key == key)
            : null);
}
