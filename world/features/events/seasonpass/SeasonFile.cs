namespace Tessary.World.Features;

/// <summary>Writes the static file that describes a season to the client: its texts, chests and levels.</summary>
internal static class SeasonFile
{
    private const string Type = "seasonPass";

    public static SeasonalEventStaticDataVO Of(SeasonTheme theme) => new()
    {
        type = Type,
        subtype = theme.Id,
        components =
        [
            new EventIntroComponentVO { type = Type, subtype = theme.Id, headline = theme.Greeting,
                instructions = [.. theme.Instructions] },
            Help(theme),
            .. ChestsOf(theme.Id),

            // The client replaces all levels that it knows by those in this file. So each file has the levels of both seasons.
            new SeasonPassLevelsComponentVO { levels = [.. SeasonTheme.All.SelectMany(Levels)] },
        ],
    };

    public static IEnumerable<Pool> Pools(SeasonTheme theme) =>
    [
        Pool.OfChest(SeasonChest.DailyId(theme.Id), SeasonChest.Daily),
        .. SeasonChest.Blessed.Select((chest, index) => Pool.OfChest(SeasonChest.BlessedId(index, theme.Id), chest.Contents)),
    ];

    private static IEnumerable<SeasonPassLevelVO> Levels(SeasonTheme theme) =>
        SeasonLevel.All.Select(level => new SeasonPassLevelVO
        {
            subtype = theme.Id,
            requiredXp = level.Cost,
            requiresPass = level.NeedsPass,
            rewards = [.. level.Rewards.Select(EventFile.Record)],
        });

    private static HelpDataComponentVO Help(SeasonTheme theme) => new()
    {
        type = Type,
        subType = theme.Id,
        title = theme.Name,
        rules = [],
        tabs =
        [
            new()
            {
                title = "Quests",
                headline = "Little things, every day",
                instructions =
                [
                    "Each day brings four daily quests. Every one gives you petals and a key.",
                    "Four keys open the daily chest. The next morning its locks are closed again.",
                    "Weekly quests take longer and bring more petals. You would rather do another? Exchange it for a charge.",
                ],
            },
            new()
            {
                title = "Rewards",
                headline = "Petals lift you up",
                instructions =
                [
                    "With enough petals you reach the next level of the season. Each level has a reward for you; where there are several, pick one.",
                    "The rewards with a crown are for those who have the season pass. When you buy it, those of all levels you have reached are yours, too.",
                ],
            },
            new()
            {
                title = "Blessings",
                headline = "After the last level",
                instructions =
                [
                    "Beyond the last level, your petals turn into season blessings.",
                    "Every blessing opens one of the chests at the end of the rewards. Use them before the season ends!",
                ],
            },
        ],
    };

    private static IEnumerable<AbstractStaticDataComponentVO> ChestsOf(string season)
    {
        return
        [
            .. EventFile.Describe(
            [
                (Chest("event_chest", SeasonChest.DailyId(season), "Daily Chest", 0), [], []),
                (
                    Chest("feature_token", SeasonChest.PassId(season), "Season Pass", 0),
                    new Amounts { [Resources.Premium] = SeasonChest.PassPrice },
                    [
                        EventFile.Record(Reward.Token("season_pass")),
                        new RewardVO { id = "petals", type = "good", subType = SeasonQuests.Experience,
                            amount = SeasonChest.PassExperience },
                    ]),
                .. SeasonChest.Blessed.Select((chest, index) => (
                    Chest("event_chest", SeasonChest.BlessedId(index, season), chest.Name, index),
                    new Amounts { [SeasonChest.Blessings] = 1 }, Array.Empty<RewardVO>())),
            ]),
            new ChestConditionsComponentVO
            {
                conditions =
                [
                    new ChestSeasonPassConditionVO
                    {
                        chestId = SeasonChest.BlessedId(SeasonChest.Blessed.Length - 1, season), type = "season_pass", value = 1,
                    },
                ],
            },
        ];

        ChestVO Chest(string type, string id, string name, int size) =>
            new() { id = id, type = type, subType = season, name = name, description = "", size = size };
    }
}
