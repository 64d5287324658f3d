namespace Tessary.World.Features;

/// <summary>
/// Many buildings work only while they are connected: by a street to the main hall, or by touching a certain building.
/// </summary>
internal static class Connections
{
    public const string ByStreet = "townhall";

    private const string None = "standalone", InSet = "set_buildings";

    /// <summary>
    /// The id of the kind of connection that a building needs. For buildings that belong to a portal, this is the guests' race.
    /// </summary>
    public static string Of(Design design) => design switch
    {
        { NeedsCompany: true } => InSet,
        { GuestRace: { } race, Role: Role.Settlement or Role.Culture } => race,
        _ => design.NeedsStreet || design.Role == Role.Street ? ByStreet : None,
    };

    /// <summary>Stops the timers of buildings that have lost their connection, and restarts them after a reconnection.</summary>
    public static void Renew(City city)
    {
        var streets = Grid.StreetsFromTownHall(city);
        var settled = GuestPeople.All.SelectMany(people => Settled(city, people)).ToHashSet();
        foreach (var building in city.Buildings.FindAll(
            each => each.Blueprint.Role != Role.Street && Of(each.Blueprint.Design) != None))
        {
            var isConnected = Of(building.Blueprint.Design) switch
            {
                ByStreet => Grid.CellsOf(building).SelectMany(cell => Grid.Around(cell)).Any(streets.Contains),
                InSet => BuildingSet.NeighboursOf(city, building).Any(),
                _ => settled.Contains(building.Id),
            };
            if (!isConnected && building.IsConnected)
                city.Put(building with { CutOffAt = city.Now });
            else if (isConnected && building.CutOffAt is { } since)
                Resume(city, building, city.Now - since);
        }

        BuildingSet.Recount(city);
    }

    public static IEnumerable<ConnectionStrategyVO> Records() =>
    [
        new() { id = None, type = "standalone", targets = [], connectors = [] },
        new()
        {
            id = ByStreet,
            type = "wave",
            targets = [.. People.Both.Select(people => Blueprints.Get(people, "Townhall").Design.BaseName)],
            connectors = [.. Blueprints.All.Where(each => each.Role == Role.Street).Select(each => each.Id)],
            disconnectedTooltip = "This building needs a street to the Main Hall.",
            connectionDescription = "Connect it to the Main Hall with a street.",
            buildmenuTooltip = "Needs a street",
        },
        new()
        {
            id = InSet,
            type = "set_buildings",
            targets = [],
            connectors = [],
            disconnectedTooltip = "This building must touch another one of its set.",
            connectionDescription = "Place it beside another building of its set.",
            buildmenuTooltip = "Needs company",
        },
        .. GuestPeople.All.Select(people => new ConnectionStrategyVO
        {
            id = people.Race,
            type = people.PortalSubstitute is not null ? "multi_adjacent"
                : people.MustTouchPortal ? "adjacent"
                : "wave_buildings_adjacent",
            targets = [.. Blueprints.All.Where(each => IsHost(people, each)).Select(each => each.Design.BaseName).Distinct()],
            connectors = [],
            disconnectedTooltip = people.PortalSubstitute is not null
                ? "This building must touch the portal of its people, or a workshop."
                : people.MustTouchPortal ? "This building must touch the portal of its people."
                : "This building must touch the portal of its people, or a neighbor that does.",
            connectionDescription = "Place it beside the portal of its people.",
            buildmenuTooltip = "Needs its portal",
        }),
    ];

    private static bool IsHost(GuestPeople people, Blueprint blueprint) =>
        blueprint.Design.Key == people.Portal || blueprint.Role == people.PortalSubstitute;

    // Finds the guests' buildings that touch their portal or its substitute or, for some guests, another connected building.
    private static IEnumerable<int> Settled(City city, GuestPeople people)
    {
        var found = city.Buildings.FindAll(each => IsHost(people, each.Blueprint));
        var hosts = found.Count;
        var left = city.Buildings.FindAll(each => Of(each.Blueprint.Design) == people.Race);
        for (var i = 0; i < found.Count && (i < hosts || !people.MustTouchPortal); i++)
        {
            var from = found[i];
            found.AddRange(left.Where(each => Grid.Touch(from, each)));
            left.RemoveAll(found.Contains);
        }

        return found.Select(each => each.Id);
    }

    private static void Resume(City city, Building building, long lost)
    {
        city.Put(building with { CutOffAt = null, Due = building.Activity == Activity.Idle ? 0 : building.Due + lost });
        city.Orders =
            city.Orders.ConvertAll(order => order.BuildingId == building.Id ? order with { Due = order.Due + lost } : order);
    }
}
