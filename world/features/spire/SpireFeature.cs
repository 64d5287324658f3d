using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class SpireFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("Trophies", [SpireTrophies.Record()])];

    public override IEnumerable<StaticTables.Table> EventFiles =>
        [StaticTables.OfEvent(SpireTower.Spire, new SeasonalEventStaticDataVO
    {
        type = SpireTower.Spire,
        subtype = SpireTower.Spire,
        components =
        [
            new EventIntroComponentVO
            {
                type = SpireTower.Spire, subtype = SpireTower.Spire, headline = "The spire has come out of the clouds",
                instructions = ["Climb it point by point, by arms or by words.",
                    "Gather spirit essence with your fellowship, and light the crystals."],
            },
            new SpireLevelsComponentVO
            {
                levels =
                [
                    .. SpireTower.Names.Select((name, index) => new SpireMapLevelVO
                    {
                        id = SpireTower.Spire, level = index + 1, mapId = SpireTower.MapOf(index + 1), name = name,
                    }),
                ],
            },
            new SpireMapComponentVO { points = [.. Enumerable.Range(1, SpireTower.Levels).SelectMany(PointsOf)] },
            new SpireCrystalRewardsComponentVO
            {
                mapId = SpireTower.Spire,
                crystals =
                [
                    .. SpireRewards.Crystals.Select((crystal, index) => new CrystalVO
                    {
                        level = 1 + index / SpireTower.PerGate,
                        pointId = SpireTower.PerGate + (index % SpireTower.PerGate) * (SpireTower.PerGate + 1),
                        orbsNeeded = SpireTower.Crystals[index],
                        guildXP = crystal.Experience,
                        rewards = [.. crystal.Rewards.Select(reward => reward.Record<RewardVO>((People?)null))],
                    }),
                ],
            },
            new SpireItemComponentVO { subtype = SpireTower.Spire, itemId = SpireRewards.Herald },
        ],
    })];

    public override IEnumerable<Resource> AddedResources =>
    [
        Resources.Plain(SpireRewards.Joker, "Golden Word", "Whatever a spirit wants, it is this.", "inventory"),
    ];

    public override IEnumerable<Pool> AddedPools => SpireRewards.Pools;

    public override void Found(City city, StartingWorld start, Random chance)
    {
        if (start == StartingWorld.Advanced)
            city.Stock.Add(SpireRewards.Joker, 2);
    }

    public override void CatchUp(Turn turn) => Climbing.CatchUp(turn);

    public override void Hear(Turn turn, Deed deed)
    {
        if (deed is Expelled)
            Climbing.KeepCrystals(turn);
    }

    public override SeasonalEventVO? TakeUp(Turn turn, Occasion occasion) =>
        occasion.Kind == Recurring.Spire && turn.City.Has(GameParts.Spire) && !turn.City.IsTutorialPending
            ? new SeasonalEventVO { name = "The Spire" }
            : null;

    public override IEnumerable<string> UnlockedParts(Turn turn) =>
        turn.Calendar.Running(Recurring.Spire) is { } spire && SpireFellows.IsLate(turn, spire)
        ? ["join_guild_after_spire_start"] : [];

    /// <summary>An item that saves time shortens the wait at the gate that the player has reached.</summary>
    public override bool UseOn(Turn turn, InstantItem item, TargetVO target)
    {
        if (target is not SpireGateTargetVO || item.SecondsSaved == 0 || Climbing.Current(turn) is not { IsAtGate: true } climb
            || climb.GateOpensAt <= turn.Now)
            return false;
        climb.GateOpensAt = Math.Max(turn.Now, climb.GateOpensAt - item.SecondsSaved);
        if (climb.GateOpensAt == turn.Now)
            Climbing.PassGate(turn, climb);
        return true;
    }

    public override void StartUp(Turn turn, StartupVO data)
    {
        turn.Responses.AddRange(Totals(turn));
        if (Climbing.Open(turn) is not { } spire || turn.City.Climb is not { } climb)
            return;
        if (climb.Fight is { } fight)
            data.runningBattle = new RunningBattleVO { type = "spire", state = "waves", battleId = fight.Id };
        if (climb.State == SpireClimb.Diplomacy)
            data.runningDiplomacy = new SpireRunningDiplomacyVO { spireId = spire.Id, pointId = climb.Point };
    }

    public override IEnumerable<ServerResponse> Totals(Turn turn)
    {
        yield return new ResponseSpireStateServiceUpdateState { ResponseData = SpireRecords.StateOf(turn) };
        if (Climbing.Open(turn) is null || turn.City.Climb is not { } climb)
            yield break;
        yield return new ResponseSpireServiceUpdateMap { ResponseData = SpireRecords.Of(turn, climb) };
        yield return new ResponseSpireRankingServiceUpdateRanking { ResponseData = SpireRecords.RankingOf(turn) };
    }

    // The points have no coordinates, because the client knows from its own picture of the level where they lie.
    private static IEnumerable<SpireMapPointVO> PointsOf(int level)
    {
        var last = SpireTower.PointsOf(level);
        return Enumerable.Range(1, last).Select(point =>
        {
            var number = SpireTower.NumberOf(level, point);
            var isGate = SpireTower.IsGate(point);
            return new SpireMapPointVO
            {
                id = point,
                level = level,
                mapId = SpireTower.MapOf(level),
                stage = 1 + (point - 1) / (SpireTower.PerGate + 1),
                type = isGate ? "gate" : "encounter",
                size = isGate ? "" : SpireTower.SizeOf(number),
                reward = isGate ? "" : SpireTower.ChestOf(number),
                connections = [.. new[] { point - 1, point + 1 }.Where(next => next >= 1 && next <= last)],
                isFirst = point == 1,
                isLast = point == last,
                bubbleText = (level, point) switch
                {
                    (1, 1) => "Who is climbing my stair?",
                    (_, 19) => "You shall climb no higher!",
                    _ => "",
                },
                orbs = isGate ? 0 : SpireTower.OrbsOf(number),
            };
        });
    }
}
