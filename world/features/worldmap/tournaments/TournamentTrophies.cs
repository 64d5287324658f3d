namespace Tessary.World.Features;

/// <summary>The trophies that a fellowship gets for the chests it has won in a tournament.</summary>
internal static class TournamentTrophies
{
    private static readonly (string Id, string Name, int Chests)[]
        Plain =
        [
            ("trophy_tournament_1", "Copper Goblet", 4), ("trophy_tournament_2", "Silver Goblet", 7),
            ("trophy_tournament_3", "Golden Goblet", 10),
        ],
        Bonus =
        [
            ("trophy_tournament_bonus_1", "Copper Laurels", 1), ("trophy_tournament_bonus_2", "Silver Laurels", 2),
            ("trophy_tournament_bonus_3", "Golden Laurels", 3),
        ];

    public static IEnumerable<TrophyConfigsVO> Records() =>
    [
        GroupOf("tournament_chests", 1, "Chests won in one tournament.", Plain),
        GroupOf("tournament_bonus_chests", 2, "Bonus chests won in one tournament.", Bonus),
    ];

    public static IEnumerable<string> For(int points) =>
        new[] { Best(Plain, Won(points, isBonus: false)), Best(Bonus, Won(points, isBonus: true)) }.OfType<string>();

    /// <summary>The trophies that a computer-run fellowship has from the start.</summary>
    public static Dictionary<string, int> WonBefore(int fellowship) => Plain.Concat(Bonus)
        .Select((trophy, place) => (trophy.Id, Amount: (fellowship * 7 + place * 3) % 9 - 2 - place))
        .Where(trophy => trophy.Amount > 0).ToDictionary(trophy => trophy.Id, trophy => trophy.Amount);

    private static int Won(int points, bool isBonus) =>
        TournamentChest.All.Count(chest => chest.IsBonus == isBonus && chest.Points <= points);

    private static string? Best((string Id, string Name, int Chests)[] levels, int chests) =>
        levels.LastOrDefault(level => level.Chests <= chests).Id;

    private static TrophyConfigsVO GroupOf(string type, int order, string description,
        (string Id, string Name, int Chests)[] levels) => new()
        {
            type = type,
            displayOrder = order,
            trophyConfigs =
        [
            .. levels.Select((level, place) => new TrophyConfigVO
            {
                id = level.Id, name = level.Name, description = description, order = place, requirement = level.Chests,
            }),
        ],
        };
}
