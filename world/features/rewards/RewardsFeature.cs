using Tessary.World.Content;

namespace Tessary.World.Features;

/// <summary>
/// Tells the client about the pools, tomes and chapter-dependent rewards of all features. Also defines common rewards that every
/// feature can use.
/// </summary>
internal sealed class RewardsFeature : Feature
{
    public static List<Kit> Kits { get; } = [.. All.SelectMany(feature => feature.AddedKits)];

    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of(
            "rewards.WeightedRewards", All.SelectMany(feature => feature.AddedPools).Select(pool => new WeightedRewardVO
        {
            id = pool.Id,
            chances = [.. pool.Chances.Select(each => Chance(each.Percent, each.Reward.Record<RewardChanceVO>((People?)null)))],
        })),
        StaticTables.Of("rewards.flexible.FlexibleRewards", All.SelectMany(feature => feature.AddedFlexibles).Select(
            flexible => new FlexibleRewardContainerVO { id = flexible.Id, rewards = Records(flexible.ByChapter) })),
        StaticTables.Of("rewards.flexible.FlexibleRewards", DesignKeys.Select(Reward.TemplateOf).Select(
            template => new FlexibleRewardContainerVO
            {
                id = template, rewards = [new RewardVO { type = Reward.OfBuilding, subType = template, amount = 1 }],
            })),
        StaticTables.Of("RaceSpecificResources", People.Both.SelectMany(people => DesignKeys.Select(
            design => new RaceSpecificResourceVO
            {
                race = people.Id, template = Reward.TemplateOf(design), resourceId = Reward.NameOf(people, design)
                    + Reward.LevelOf(design),
            }))),
        StaticTables.Of("rewards.reward_selection_kit.RewardSelectionKit", Kits.Select(kit => new RewardSelectionKitVO
        {
            id = kit.Id,
            name = kit.Name,
            description = kit.Description,
            rarity = kit.Rarity,
            spellFragments = FragmentsOf(kit.Id),
            iconId = kit.Id,
            rewards = Records(kit.Choices),
        })),
    ];

    public override IEnumerable<Pool> AddedPools =>
    [
        new("goods_basic", (34, Reward.Of("marble", 60)), (33, Reward.Of("steel", 60)), (33, Reward.Of("planks", 60))),
        new(
            "relics_basic", (34, Reward.Of("relic_marble", 2)), (33, Reward.Of("relic_steel", 2)),
            (33, Reward.Of("relic_planks", 2))),
        new(
            "surprise",
            [
                (30, Reward.Of(Resources.Money, 4000)), (3, Reward.Runes(2)), (30, Reward.Of(Resources.Supplies, 600)),
                    (16, Reward.Of(Resources.Knowledge, 3)),
                (5, Reward.Building("Culture2")), (2, Reward.Item("INS_EVO_FAMILYHOUSE")), (2, Reward.Item("INS_EVO_TORTOISE")),
                .. BuildingSet.All.SelectMany(set => set.Members).Select(member => (1, Reward.Building(member.Design))),
            ]),
    ];

    public override IEnumerable<Flexible> AddedFlexibles =>
    [
        // Players win many of these each week. If they grew faster than the stores, the stores would stay full.
        ByChapter("coins", chapter => Reward.Of(Resources.Money, 3000 * chapter)),
        ByChapter("supplies", chapter => Reward.Of(Resources.Supplies, 300 * chapter)),
        ByChapter("goods", chapter => Reward.Of(Good.Of(Math.Clamp((chapter + 2) / 3, 1, 3), chapter).Id, 20 * chapter)),
    ];

    public override IEnumerable<Kit> AddedKits =>
    [
        new(
            "tome_trade", "Tome of Trade", "Three merchants signed it. Each swears by a different page.", 2,
            Reward.Flexible("coins"), Reward.Flexible("supplies"), Reward.Flexible("goods", 2)),
        new(
            "tome_wisdom", "Tome of Wisdom", "It falls open where you need it, and snaps shut when you have read enough.", 3,
            Reward.Of(Resources.Knowledge, 5), Reward.Of("relic_marble", 3), Reward.Of("relic_steel", 3),
            Reward.Of("relic_planks", 3)),
        new(
            "tome_beauty", "Tome of Beauty", "Pressed flowers on every page, and on some of them the bee.", 4,
            Reward.Building("Culture4"), Reward.Building("FamilyHouse"), Reward.Building("Tortoise")),
    ];

    private static IEnumerable<string> DesignKeys => Blueprints.All.Select(blueprint => blueprint.Design.Key).Distinct();

    /// <summary>How many spell fragments the player gets for taking a tome apart.</summary>
    public static int FragmentsOf(string kit) => 20 * Kits.Find(each => each.Id == kit)!.Rarity;

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is not Researched)
            return;

        // In a new chapter, the client opens more portraits by itself, and would list those twice that are still in the old list.
        TellPortraits(turn);
        if (Technologies.All.First(each => each.Key == deed.Subject).Portrait is { } portrait)
            turn.Give(Reward.Portrait(portrait));
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        turn.City.IsEntered = false;
        TellPortraits(turn);
    }

    // Sends the portraits that the player has just gained, so that the client shows them.
    public override IEnumerable<ServerResponse> Gains(Turn turn)
    {
        List<string> gained = [.. turn.City.Portraits.Except(turn.Before.City.Portraits)];
        return gained.Count == 0 ? [] : [new ResponsePlayerProfileServiceGetUnlockedAvatars { ResponseData = gained }];
    }

    private static void TellPortraits(Turn turn) => turn.Responses.Add(
        new ResponsePlayerProfileServiceGetAllUnlockedAvatars { ResponseData = Portraits.UnlockedIn(turn.City) });

    private static Flexible ByChapter(string id, Func<int, Reward> reward) =>
        new(id, [.. Enumerable.Range(1, Chapter.All.Length).Select(reward)]);

    private static List<RewardVO> Records(IEnumerable<Reward> rewards) =>
        [.. rewards.Select(reward => reward.Record<RewardVO>((People?)null))];

    private static RewardChanceVO Chance(int percent, RewardChanceVO record)
    {
        record.percentage = percent;
        return record;
    }
}
