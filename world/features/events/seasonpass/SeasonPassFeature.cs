using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class SeasonPassFeature : Feature
{
    // Players who start the game with the advanced city get this much experience. It is almost enough for the season's last
    // level.
    private const int HeadStart = 6700;

    private const int BonusEffect = 395;

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("effects.EffectConfigs", (EffectConfigVO[])
        [
            new()
            {
                effectId = BonusEffect,
                action = "resources_from_season_daily_chest",
                modifier = "value",
                type = "event",
                origins = [],
                targets = [SeasonChest.DailyBonus.Id],
                values = [],
                valuesStages = new() { [1] = SeasonChest.DailyBonus.Amount },
            },
        ]),
    ];

    public override IEnumerable<StaticTables.Table> EventFiles =>
        SeasonTheme.All.Select(theme => StaticTables.OfEvent(theme.Id, SeasonFile.Of(theme)));

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(SeasonQuests.Experience, "Petals", "They lift you from level to level of the season.", "season_pass"),
        Resources.Plain(SeasonQuests.Keys, "Daily Keys", "Four of them open the daily chest.", "season_pass"),
        Resources.Plain(SeasonQuests.Charges, "Exchange Charges", "Each exchanges a weekly quest for another.", "season"),
        Resources.Plain(
            SeasonChest.Blessings, "Season Blessings", "Each opens a chest at the end of the season's rewards.", "season"),
    ];

    public override IEnumerable<Pool> AddedPools => SeasonTheme.All.SelectMany(SeasonFile.Pools);

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start == StartingWorld.Advanced)
            city.Stock.Add(SeasonQuests.Experience, HeadStart);
    }

    public override void CatchUp(Turn turn) => SeasonPass.CatchUp(turn);

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Gained { Type: Reward.OfToken, Id: "season_pass" })
            turn.City.SeasonPlay.HasPass = true;
    }

    /// <summary>Hides seasons from new players until they have reached every <see cref="GreatGoal"/>.</summary>
    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        SeasonTheme.Find(occasion.SubType) is { } theme && turn.City.GreatGoalsReached == GreatGoal.Count
            ? new SeasonalEventVO
            {
                name = theme.Name,
                properties = turn.City.SeasonPlay.Occasion == occasion.Id ? [SeasonPass.Describe(turn, occasion)] : [],
            }
            : null;

    public override IEnumerable<EffectVO> Effects(Turn turn) =>
        turn.City.SeasonPlay.HasPass && SeasonPass.Running(turn) is { } season
        ? [new EffectVO { confId = BonusEffect, ownerId = "0", stage = 1, remainingTime = (int)(season.End - turn.Now),
            type = "event" }]
        : [];

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) => SeasonPass.Running(turn) is { } season
        ? [new ResponseChestsServiceGetEventChestRotation { ResponseData = SeasonPass.Rotation(season) }]
        : [];
}
