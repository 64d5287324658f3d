namespace Tessary.World.Features;

/// <summary>
/// A guest people, such as the dwarfs. Its portal brings goods, which the player pays for with the settlement's good.
/// </summary>
/// <param name="Race">The client's id of the people.</param>
/// <param name="Settlement">The key of the settlement's design.</param>
/// <param name="Good">The good that the settlement makes.</param>
/// <param name="Brings">The goods that come through the portal.</param>
internal sealed record GuestPeople(string Race, string Portal, string Settlement, string Good, string[] Brings)
{
    /// <summary>How much a city can store of each good of the guests.</summary>
    public const int Store = 500;

    // By how many percent the yield of all settlements rises if a building in the city provides prosperity.
    private const int OfProsperity = 10;

    public static readonly GuestPeople Amuni = new("gr8", "AmuniPortal", "AmuniPress", "unurium", ["papyrus"]);

    public static readonly GuestPeople[] All =
    [
        new("dwarfs", "DwarfPortal", "DwarfMine", "ore", ["copper", "granite"]),
        new("fairies", "FairyPortal", "FairyGarden", "dew", ["sunset", "night"]) { MustTouchPortal = true },
        Amuni,
        new("gr9", "Gr9_Portal", "Gr9_Production1", "cogwheels", ["mainsprings", "lenses"])
        {
            Prefix = "B_", MustTouchPortal = true, PortalSubstitute = Role.Workshop,
        },
    ];

    /// <summary>By how many percent a portal raises the yield of its settlement, for each level of the portal.</summary>
    public static readonly int[] PortalBoosts = [0, 25, 50];

    /// <summary>
    /// The prefix in the base names of this people's buildings. The client knows some of these names, which must not change.
    /// </summary>
    public string Prefix { private get; init; } = "B_All_";

    /// <summary>
    /// Whether each of the guests' buildings must touch the portal itself, and not just another connected building.
    /// </summary>
    public bool MustTouchPortal { get; init; }

    /// <summary>
    /// The role of buildings that the guests' buildings can touch instead of the portal. Null if there is no such role.
    /// </summary>
    public Role? PortalSubstitute { get; init; }

    public string[] Goods => [Good, .. Brings];

    /// <summary>
    /// The guest race whose goods are used in a chapter: the latest race that has arrived. Null for a chapter without guests.
    /// </summary>
    public static GuestPeople? In(int chapter) => Chapter.All[chapter - 1].GuestRace is null ? null
        : All.LastOrDefault(people => Array.FindIndex(Chapter.All, each => each.GuestRace == people.Race) < chapter);

    public string BaseNameOf(string key) => Prefix + key;

    public static IEnumerable<(string Good, int Percent)> Boosts(City city) =>
        from people in All
        let portal = city.Buildings.Find(each => each.IsConnected && each.Blueprint.Design.Key == people.Portal)
        where portal?.Finished is not null
        select (
            people.Good, (int)Math.Round(100 * WonderEffects.Of(city, WonderEffects.Settlements))
            + OfPortal(city, portal.Finished!));

    public static int OfPortal(City city, Blueprint portal) =>
        PortalBoosts[portal.Level - 1] + (IsProsperous(city) ? OfProsperity : 0);

    public static bool IsProsperous(City city) =>
        city.Buildings.Exists(each => each.IsConnected && each.Finished?.Provided(Provisions.Prosperity) > 0);
}
