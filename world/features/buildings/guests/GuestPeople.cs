namespace Tessary.World.Features;

/// <summary>
/// A people that comes through a portal and settles beside it. What its settlement makes buys what the portal brings.
/// </summary>
/// <param name="Race">As the wire spells it.</param>
/// <param name="Settlement">The design's key.</param>
/// <param name="Good">What the settlement makes.</param>
/// <param name="Brings">What comes through the portal.</param>
internal sealed record GuestPeople(string Race, string Portal, string Settlement, string Good, string[] Brings)
{
    /// <summary>How much of each of their goods a city can keep.</summary>
    public const int Store = 500;

    // By how many percent a prosperous city raises the work of all settlements.
    private const int OfProsperity = 10;

    public static readonly GuestPeople Amuni = new("gr8", "AmuniPortal", "AmuniPress", "unurium", ["papyrus"]);

    public static readonly GuestPeople[] All =
    [
        new("dwarfs", "DwarfPortal", "DwarfMine", "ore", ["copper", "granite"]),
        new("fairies", "FairyPortal", "FairyGarden", "dew", ["sunset", "night"]) { KeepsToPortal = true },
        Amuni,
        new("gr9", "Gr9_Portal", "Gr9_Production1", "cogwheels", ["mainsprings", "lenses"]) { Prefix = "B_", KeepsToPortal = true,
            AlsoKeepsTo = Role.Workshop },
    ];

    /// <summary>By how many percent each level of a portal raises its settlement's work.</summary>
    public static readonly int[] PortalBoosts = [0, 25, 50];

    /// <summary>
    /// Begins the base names of its buildings. Clients find the explanations of the gr9's buildings by these names, which
    /// therefore must not change.
    /// </summary>
    public string Prefix { private get; init; } = "B_All_";

    /// <summary>Whether each of its buildings must touch the portal itself, rather than a neighbour that does.</summary>
    public bool KeepsToPortal { get; init; }

    /// <summary>The role of other buildings that are as good a neighbour as the portal.</summary>
    public Role? AlsoKeepsTo { get; init; }

    public string[] Goods => [Good, .. Brings];

    /// <summary>
    /// The guests whose goods belong to a chapter: the last to have come by then. Null for a chapter without guests.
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
