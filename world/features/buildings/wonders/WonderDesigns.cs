namespace Tessary.World.Features;

/// <summary>The ancient wonders. The technology "wonders_3" unlocks the third wonder, and so on.</summary>
internal static class WonderDesigns
{
    public const int Levels = 6;

    private const int HalfDay = 43_200;

    public static Design[] Of(People people) =>
    [
        Wonder(1, "Beacon", "The Homeward Light", "Nobody has ever found who lights it. Everybody has found the way home.") with
        {
            Population = 90, Culture = 260,
        },
        people.Pick(
            Wonder(2, "Organ", "The Wind Organ", "On still days it hums. On stormy ones the whole town sings along.", people),
            Wonder(2, "Crown", "The Lantern Crown", "Count the lanterns at dusk and again at dawn. It never comes out even.",
                people)) with
        {
            Culture = 420,
        },
        Wonder(3, "Orrery", "The Great Orrery", "It shows where every star will be tomorrow, and where you left your hat.") with
        {
            Culture = 180,
            Yield = new Product(1, "Star Charts", Resources.Knowledge, HalfDay, Resources.Knowledge, 1, []),
        },
        Wonder(4, "Spring", "The Climbing Spring", "Water goes up here. It says it prefers the view.") with
        {
            Population = 160, Culture = 240,
        },
    ];

    public static string ShardsOf(Design design) => design.BaseName.ToLowerInvariant() + "_shards";

    private static Design Wonder(int number, string name, string title, string description, People? people = null) =>
        new(Role.Wonder, $"Wonder{number}", $"W_{people?.Label ?? "All"}_{name}", title, description)
        {
            IsForAll = people is null,
            Technology = $"wonders_{number}",
            Width = 4,
            Length = 4,
            Levels = Levels,
            Money = 20_000,
            Supplies = 1500,
            Seconds = 1200,
        };
}
