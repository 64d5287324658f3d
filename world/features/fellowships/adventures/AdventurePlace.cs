namespace Tessary.World.Features;

/// <summary>A waypoint on the map of an adventure. The client's map has a marker of the same name.</summary>
/// <param name="Type">How the marker looks.</param>
/// <param name="Way">The color of the route that the waypoint belongs to; "" if it belongs to none.</param>
/// <param name="After">The waypoint opens as soon as one of these other waypoints is done.</param>
internal sealed record AdventurePlace(
    string Id, string Type, string Theme, string Way, int Points, string[] After, params AdventureCost[] Costs)
{
    public const int Stages = 3, PitStage = Stages + 1, OpenInPit = 3;
    public const string Badges = "adventure_badges", Lanterns = "adventure_lanterns", Horns = "adventure_horns",
        Satchels = "adventure_satchels";

    public static readonly string[] Items = [Badges, Lanterns, Horns, Satchels];

    private const string Orange = "orange", Green = "green", Blue = "blue", Hexagon = "switch_hexagon", Circle = "switch_circle";

    /// <summary>
    /// The waypoints of the three routes. A fellowship can change to a neighbouring route at the circles and hexagons.
    /// </summary>
    public static readonly AdventurePlace[] Map =
    [
        new("orange_1", Orange, "mountains", Orange, 100, [], new(Horns, 6), new("marble", 120)),
        new("green_1", Green, "camp", Green, 100, [], new(Satchels, 6), new(Resources.Supplies, 3000)),
        new("blue_1", Blue, "lake", Blue, 100, [], new(Lanterns, 6), new("planks", 120)),
        new("circle_1", Circle, "mountains", "", 60, ["orange_1", "green_1"], new AdventureCost(Badges, 5)),
        new("hexagon_1", Hexagon, "lake", "", 60, ["green_1", "blue_1"], new AdventureCost(Badges, 5)),
        new(
            "orange_2", Orange, "mountains", Orange, 150, ["orange_1", "circle_1"], new(Horns, 8), new("steel", 160),
            new(Resources.Money, 40000)),
        new(
            "green_2", Green, "camp", Green, 150, ["green_1", "circle_1", "hexagon_1"], new(Satchels, 8), new("marble", 160),
            new(Resources.Supplies, 4500)),
        new(
            "blue_2", Blue, "lake", Blue, 150, ["blue_1", "hexagon_1"], new(Lanterns, 8), new("planks", 160),
            new(Resources.Money, 40000)),
        new("circle_2", Circle, "cloudsandbridge", "", 90, ["orange_2", "green_2"], new(Badges, 6), new(Resources.Money, 30000)),
        new("hexagon_2", Hexagon, "magicswamp", "", 90, ["green_2", "blue_2"], new(Badges, 6), new(Resources.Supplies, 3500)),
        new(
            "orange_3", Orange, "cloudsandbridge", Orange, 200, ["orange_2", "circle_2"], new(Horns, 10), new(Badges, 6),
            new("steel", 200)),
        new(
            "green_3", Green, "camp", Green, 200, ["green_2", "circle_2", "hexagon_2"], new(Satchels, 10), new(Badges, 6),
            new("marble", 200)),
        new(
            "blue_3", Blue, "magicswamp", Blue, 200, ["blue_2", "hexagon_2"], new(Lanterns, 10), new(Badges, 6),
            new("planks", 200)),
    ];

    /// <summary>The waypoints of the endless pit. Three are open at a time; when one is done, another opens.</summary>
    public static readonly AdventurePlace[] Pit =
    [
        new("pit_1", Orange, "magicswamp", "", 120, [], new(Horns, 5), new("steel", 120)),
        new("pit_2", Green, "mountains", "", 120, [], new(Satchels, 5), new("marble", 120)),
        new("pit_3", Blue, "cloudsandbridge", "", 120, [], new(Lanterns, 5), new("planks", 120)),
        new("pit_4", Hexagon, "magicswamp", "", 160, [], new(Badges, 8), new(Resources.Supplies, 4500)),
        new("pit_5", Circle, "mountains", "", 160, [], new(Badges, 8), new(Resources.Money, 45000)),
        new("pit_6", Green, "lake", "", 120, [], new(Satchels, 4), new(Lanterns, 4)),
    ];

    /// <summary>Whether a route ends here. A stage is done once the chests at one of the three ends are full.</summary>
    public bool IsLast => Id.EndsWith("_3") && Way != "";

    public static AdventurePlace[] On(int stage) => stage < PitStage ? Map : Pit;

    /// <summary>The waypoint's chests on a stage. Up to the third stage, each stage asks for more than the one before.</summary>
    public IEnumerable<AdventureChest> ChestsOn(int stage, AdventureSize size) =>
        Costs.Select((cost, index) => new AdventureChest(
        $"adventure_{stage}_{Id}_{index}{size.Suffix}", cost.Resource, size.Of(cost) * Math.Min(stage, Stages)));

    public int PointsOn(int stage) => Points * stage;
}
