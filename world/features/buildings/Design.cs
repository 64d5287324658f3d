namespace Tessary.World.Features;

/// <summary>A kind of building, with the numbers for its first level. The other levels are in <see cref="Blueprints"/>.</summary>
/// <param name="Key">The same for humans and elves, such as "Workshop".</param>
internal sealed record Design(Role Role, string Key, string BaseName, string Name, string Description)
{
    public int Width { get; init; } = 1;

    public int Length { get; init; } = 1;

    /// <summary>The level from which on the building is one cell wider and longer; 0 if it never grows.</summary>
    public int GrowsAt { get; init; }

    public int Levels { get; init; } = 1;

    public int Money { get; init; }

    public int Supplies { get; init; }

    /// <summary>The price in diamonds; 0 if the building is paid for with other resources.</summary>
    public int Diamonds { get; init; }

    public int Seconds { get; init; }

    public int PopulationDemand { get; init; }

    /// <summary>The culture that the second level demands. Higher levels demand more, and the first level demands none.</summary>
    public int CultureDemand { get; init; }

    public int Culture { get; init; }

    /// <summary>
    /// How many people live in the building. Not used for ordinary residences, which have a formula in <see cref="Blueprints"/>.
    /// </summary>
    public int Population { get; init; }

    /// <summary>Whether humans and elves have the same building, with the same name and picture.</summary>
    public bool IsForAll { get; init; }

    /// <summary>The product that the building makes again and again, without an order.</summary>
    public Product? Yield { get; init; }

    /// <summary>Products that the player can switch between. The building makes the chosen product again and again.</summary>
    public Product[] Choices { get; init; } = [];

    /// <summary>
    /// Products that the player can order. The products of workshops and some other buildings are in <see cref="Blueprints"/>.
    /// </summary>
    public Product[] Orders { get; init; } = [];

    /// <summary>How long the building works after its construction; 0 if it never stops working.</summary>
    public int LastingSeconds { get; init; }

    /// <summary>
    /// By how many percent the building raises the city's production of coins and supplies, as long as it works.
    /// </summary>
    public int Boost { get; init; }

    /// <summary>Whether players can only win the building, and not buy it.</summary>
    public bool IsPrize { get; init; }

    /// <summary>Whether the building belongs to a set of buildings that bring more if they stand side by side.</summary>
    public bool IsPartOfSet { get; init; }

    /// <summary>Whether the building works only beside another building of its set.</summary>
    public bool NeedsCompany { get; init; }

    /// <summary>The number of stages, including the one that the building starts with; 0 if it has none.</summary>
    public int Stages { get; init; }

    /// <summary>
    /// Whether each level stands for a chapter of the game. Players win the building at the level of their current chapter.
    /// </summary>
    public bool IsChapterBased => Stages > 0 || IsPartOfSet;

    /// <summary>The item that the building uses up to reach its next stage.</summary>
    public string? EvolveItem { get; init; }

    /// <summary>Whether the building is a pet, which players can feed.</summary>
    public bool IsPet { get; init; }

    /// <summary>The id of the guest race that owns the building; null for a building of humans or elves.</summary>
    public string? GuestRace { get; init; }

    /// <summary>The goods that upgrades cost besides coins and supplies.</summary>
    public string[] UpgradeGoods { get; init; } = [];

    /// <summary>Whether each upgrade also takes one <see cref="Resources.Restoration"/>.</summary>
    public bool UpgradesTakeRestoration { get; init; }

    /// <summary>
    /// What each level provides for the whole city, such as prosperity. Population and culture are not included.
    /// </summary>
    public Amounts Provides { get; init; } = [];

    /// <summary>Provisions that each level needs, such as prosperity. Other buildings provide them.</summary>
    public Amounts Needs { get; init; } = [];

    public Good? Good { get; init; }

    /// <summary>
    /// The key of the technology that unlocks the first level. Not needed if the technology itself lists the building in its
    /// <c>Unlocks</c>.
    /// </summary>
    public string? Technology { get; init; }

    /// <summary>Whether a city can have only one such building.</summary>
    public bool IsUnique =>
        Role is Role.TownHall or Role.WorkerHut or Role.Barracks or Role.Academy or Role.Trader or Role.Wonder or Role.Portal;

    /// <summary>Whether every city has the building from the start, and the player can neither build nor sell it.</summary>
    public bool IsPermanent => Role is Role.TownHall or Role.WorkerHut;

    public bool NeedsStreet =>
        Role is not (Role.TownHall or Role.WorkerHut or Role.Culture or Role.CultureResidence or Role.Expiring
        or Role.Portal or Role.Settlement or Role.Street);

    public bool HasQueue => Role is Role.Barracks or Role.Academy or Role.Portal;
}
