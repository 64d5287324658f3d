using System.Text.Json;

namespace Tessary.World.Game;

/// <summary>
/// Finds what the client must be told, by comparing the state before a request with the state after it. So no service has to
/// keep track of its changes, or of what ends by itself.
/// </summary>
internal static class Changes
{
    private static readonly Amounts NoPrices = [];

    public static List<ServerResponse> Everything(Turn turn) =>
        [.. Describe(turn.City, turn.City.Buildings, turn.PlayerId), .. TotalsOf(turn)];

    /// <summary>
    /// Describes everything that a request has changed for a player. Must be called after <see cref="Turn.Close"/>.
    /// </summary>
    public static List<ServerResponse> Since(Turn turn) =>
    [
        .. Describe(turn.City, WithAwaited(turn, BuildingsChanged(turn.Before.City, turn.City)), turn.PlayerId),
        .. TotalsChanged(turn),
        .. GainsOf(turn),
        .. ListsFor(turn),
    ];

    /// <summary>
    /// Describes the changes that the answer to the request does not contain yet. Must be called after <see cref="Turn.Close"/>.
    /// </summary>
    public static List<ServerResponse> Untold(Turn turn)
    {
        if (turn.TellsEverything)
            return [];
        var city = turn.City;
        var changed = turn.HasChanged ? BuildingsChanged(turn.Before.City, city) : [];
        var buildings = WithAwaited(turn, changed);
        var totals = turn.HasChanged ? TotalsChanged(turn) : [];
        if (turn.Awaited.Count > 0)
            totals.Add(new ResponseCityResourcesServiceGetResources { ResponseData = ResourceRecords.Stock(city) });
        return
        [
            .. Describe(city, buildings, turn.PlayerId, turn.Told),
            .. totals.ExceptBy(turn.Responses.Select(response => response.GetType()), total => total.GetType()),
        ];
    }

    /// <summary>Responses whose content the client adds to what it has. So each of them must arrive exactly once.</summary>
    public static IEnumerable<ServerResponse> GainsOf(Turn turn) => Feature.All.SelectMany(feature => feature.Gains(turn));

    /// <summary>
    /// Returns changed lists that an open window of the client may show, such as letters. Lists that the turn sends anyway are
    /// left out. A client that is starting gets none, because it has no open window.
    /// </summary>
    public static List<ServerResponse> ListsFor(Turn turn) => turn.TellsEverything
        ? []
        : [.. Feature.All.SelectMany(feature => feature.Lists(turn))
            .Where(list => !turn.Responses.Exists(response => response.GetType() == list.GetType()))];

    public static ResponseEffectsServiceUpdate EffectsOf(Turn turn) => new()
    {
        ResponseData =
        [
            .. Feature.All.SelectMany(feature => feature.Effects(turn))
                .Where(effect => !turn.City.Absent.Exists(building => effect.ownerId == $"{building.Id}")),
        ],
    };

    public static ResponseEffectsServiceGetAllSources SourcesOf(Turn turn) =>
        new() { ResponseData = [.. Feature.All.SelectMany(feature => feature.Sources(turn))] };

    public static IEnumerable<ServerResponse> QueuesOf(City city, IEnumerable<Building> buildings) =>
        from building in buildings
        where building.Blueprint.Design.HasQueue
        select new ResponseCityProductionServiceGetProductionQueue { ResponseData = BuildingRecords.QueueOf(city, building) };

    /// <summary>
    /// Whether a response has the same content as some seconds before. A number that fell by just these seconds is a countdown.
    /// It counts as the same, because the client counts down by itself.
    /// </summary>
    public static bool IsSame(byte[] earlier, byte[] later, long seconds)
    {
        var one = new Utf8JsonReader(earlier);
        var other = new Utf8JsonReader(later);
        while (one.Read() && other.Read())
        {
            if (!one.ValueSpan.SequenceEqual(other.ValueSpan)
                && !(one.TokenType == JsonTokenType.Number && one.TryGetInt64(out var before)
                    && other.TokenType == JsonTokenType.Number && other.TryGetInt64(out var after) && before - after == seconds))
                return false;
        }

        return one.BytesConsumed == earlier.Length && other.BytesConsumed == later.Length;
    }

    private static List<Building> WithAwaited(Turn turn, List<Building> changed) =>
        [.. changed.Union(turn.City.Buildings.Where(building => turn.Awaited.Contains(building.Id)))];

    private static IEnumerable<ServerResponse> Describe(
        City city, List<Building> buildings, int playerId, HashSet<int>? told = null)
    {
        var untold = buildings.FindAll(building => told?.Contains(building.Id) != true);
        var reset = new ResponseCityMapServiceReset
        {
            ResponseData = untold.ConvertAll(each => BuildingRecords.Of(city, each, playerId)),
        };
        return untold.Count > 0 ? [reset, .. QueuesOf(city, buildings)] : QueuesOf(city, buildings);
    }

    private static List<Building> BuildingsChanged(City before, City after)
    {
        var known = before.Buildings.Select(WithoutPrices).ToHashSet();
        var orders = before.Orders.ToHashSet();
        orders.SymmetricExceptWith(after.Orders);
        return after.Buildings.FindAll(
            each => !known.Contains(WithoutPrices(each)) || orders.Any(order => order.BuildingId == each.Id));
    }

    // A price never changes alone, and two dictionaries with the same prices would count as different.
    private static Building WithoutPrices(Building building) => building is { Paid: null, OrderedProduct: null }
        ? building
        : building with
        {
            Paid = null,
            OrderedProduct = building.OrderedProduct is { } ordered ? ordered with { Costs = NoPrices } : null,
        };

    private static List<ServerResponse> TotalsOf(Turn turn) =>
    [
        SourcesOf(turn),
        EffectsOf(turn),
        .. Feature.All.SelectMany(feature => feature.Totals(turn)),
    ];

    // Time alone can change a total, for example when a potion ends. So the totals are also compared with those of the time when
    // the player was last told of changes. That comparison ignores countdowns, and could take a payment for one. The first
    // comparison, for which no time has passed, finds all payments.
    private static List<ServerResponse> TotalsChanged(Turn turn)
    {
        var totals = TotalsOf(turn);
        var contents = totals.ConvertAll(Write);
        var before = turn.Before == turn ? contents : TotalsOf(turn.Before).ConvertAll(Write);
        var earlier = turn.Earlier == turn.Before ? before : TotalsOf(turn.Earlier).ConvertAll(Write);
        var seconds = turn.Now - turn.Earlier.Now;
        return
        [
            .. totals.Where((_, index) => !before.Exists(known => IsSame(known, contents[index], 0))
                || !earlier.Exists(known => IsSame(known, contents[index], seconds))),
        ];
    }

    private static byte[] Write(ServerResponse total) => ServerResponseWriter.Write([total]);
}
