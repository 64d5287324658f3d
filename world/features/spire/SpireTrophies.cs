namespace Tessary.World.Features;

/// <summary>The trophies that a fellowship gets for the orbs that it has gathered in a spire.</summary>
internal static class SpireTrophies
{
    // `Crystals` is how many crystals a fellowship must light for the trophy.
    private static readonly (string Id, string Name, int Crystals)[] Levels =
    [
        ("trophy_spire_orbs_1", "Dim Crystal", 2), ("trophy_spire_orbs_2", "Bright Crystal", 7),
            ("trophy_spire_orbs_3", "Blazing Crystal", 12),
    ];

    public static TrophyConfigsVO Record() => new()
    {
        type = "spire_orbs",
        displayOrder = 3,
        trophyConfigs =
        [
            .. Levels.Select((level, place) => new TrophyConfigVO
            {
                id = level.Id, name = level.Name, description = "Spirit essence gathered in one spire.", order = place,
                requirement = SpireTower.Crystals[level.Crystals - 1],
            }),
        ],
    };

    public static string? For(int orbs) => Levels.LastOrDefault(level => SpireTower.Crystals[level.Crystals - 1] <= orbs).Id;
}
