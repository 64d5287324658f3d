namespace Tessary.World.Features;

/// <summary>A technology in the research tree. Humans and elves have the same technologies.</summary>
/// <param name="Key">The technology's id without the prefix for humans or elves.</param>
internal sealed record Technology(int Chapter, string Key, string Name, string Description)
{
    /// <summary>The technology's column in the research tree, counted from the left. The root is in column 0.</summary>
    public int Column { get; init; }

    /// <summary>
    /// The technologies of the previous column that must be researched first. An empty list stands for the whole column.
    /// </summary>
    public string[] After { get; init; } = [];

    /// <summary>
    /// The buildings that this technology unlocks, each with the first level that becomes available. See also <see
    /// cref="Design.Technology"/>.
    /// </summary>
    public (string Design, int Level)[] Unlocks { get; init; } = [];

    /// <summary>The parts of the game that the technology opens; see <see cref="GameParts"/>.</summary>
    public string[] Opens { get; init; } = [];

    /// <summary>
    /// How many provinces the player must complete to open the gate before this technology. 0 if there is no gate.
    /// </summary>
    public int Gate { get; init; }

    /// <summary>Names the entry in <see cref="FocusMarkers"/> whose tooltip draws attention to this technology.</summary>
    public string? Marker { get; init; }

    /// <summary>
    /// Tells the client what else to show in the technology's list of rewards: cheaper scouting for "scouting", and tournaments
    /// for "tournament".
    /// </summary>
    public string? Category { get; init; }

    /// <summary>The quality of the favoured good that this technology reveals to the player. 0 for none.</summary>
    public int FavouredQuality { get; init; }

    public bool GivesExpansion { get; init; }

    /// <summary>Makes squads larger by <see cref="Research.SquadSizeStep"/>.</summary>
    public bool GivesSquadSize { get; init; }

    /// <summary>
    /// The class of troops that this technology makes stronger, such as "mage". Only the troops of the barracks change.
    /// </summary>
    public string? Drill { get; init; }

    /// <summary>The number of the ancient wonder that this technology unlocks. 0 for none.</summary>
    public int Wonder { get; init; }

    /// <summary>The id of the spell that this technology unlocks.</summary>
    public string? Spell { get; init; }

    /// <summary>The id of the good that this technology unlocks in the guests' portal.</summary>
    public string? PortalGood { get; init; }

    /// <summary>The id of the portrait that this technology unlocks.</summary>
    public string? Portrait { get; init; }

    /// <summary>Costs in addition to the usual ones.</summary>
    public Amounts Extra { get; init; } = [];

    public int Knowledge => TechnologyPrices.KnowledgeFor(this);

    public Amounts Costs => TechnologyPrices.CostsOf(this);

    public Amounts GateReward => new() { [Resources.Money] = 2000 * Column, [Resources.Supplies] = 200 * Column };

    public string IdFor(People people) => $"{people.Id}_{Key}";
}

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
