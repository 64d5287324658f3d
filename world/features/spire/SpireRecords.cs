namespace Tessary.World.Features;

/// <summary>Makes the records that describe the spire to the client.</summary>
internal static class SpireRecords
{
    private const string Unavailable = "unavailable", Completed = "completed";

    public static SpireVO Of(Turn turn, SpireClimb climb) => new()
    {
        mapId = SpireTower.MapOf(climb.Level),
        level = climb.Level,
        lastCompletedPointId = climb.Point - 1,
        points =
        [
            .. Enumerable.Range(1, SpireTower.PointsOf(climb.Level)).Select(point => new SpireMapPointStateVO
            {
                pointId = point, state = point < climb.Point ? Completed : point == climb.Point ? climb.State : Unavailable,
            }),
        ],
        gateRemainingTime = climb.IsAtGate ? (int)Math.Max(0, climb.GateOpensAt - turn.Now) : 0,
        gateTotalTime = climb.IsAtGate ? SpireTower.WaitAt(climb.Level, climb.Point) : 0,
        mysteryChests =
        [
            .. climb.Chests.Select(chest => new SpireMysteryChestVO
            {
                chestLocationId = chest.Location,
                rarity = chest.Rarity,
                rewardId = SpireRewards.PoolOf(chest.Rarity),
                state = Climbing.IsInReach(climb, chest) ? "unlocked" : "locked",
            }),
        ],
    };

    public static SpireStateVO StateOf(Turn turn)
    {
        if (!turn.City.Has(GameParts.Spire))
            return new SpireStateVO { state = Unavailable };
        var running = turn.Calendar.Running(Recurring.Spire);

        // The spire has gone, but the player was not told yet.
        if (turn.City.Climb is { } left && left.Round != running?.Id)
            return new SpireStateVO { eventId = left.Round, state = "active" };
        if (running is null)
        {
            var next = turn.Calendar.Next(Recurring.Spire);
            return new SpireStateVO { eventId = next.Id, state = "coming", remainingTime = (int)(next.Start - turn.Now) };
        }

        // The spire has appeared, but the player was not told yet.
        if (Climbing.Open(turn) is null || turn.City.Climb is not { } climb)
            return new SpireStateVO { eventId = running.Id, state = Unavailable };
        return new SpireStateVO
        {
            eventId = running.Id,
            state = climb.IsDone ? Completed : climb.IsAtGate ? "gate" : "active",
            remainingTime = (int)(running.End - turn.Now),
        };
    }

    /// <summary>
    /// Describes the encounter at a point of the player's current level. The player need not have reached the point yet.
    /// </summary>
    public static SpireEncounterVO EncounterOf(Turn turn, SpireClimb climb, int point)
    {
        if (point < 1 || point > SpireTower.PointsOf(climb.Level) || SpireTower.IsGate(point))
            throw new RefusalException("Nobody there", "Nobody waits at this place of the spire.");
        var city = turn.City;
        var number = SpireTower.NumberOf(climb.Level, point);
        var size = Research.SquadSizeOf(city);
        return new SpireEncounterVO
        {
            pointId = point,
            squadSize = size,
            enemyWaves =
            [
                .. SpireTower.EnemiesOf(city, number).Select((army, wave) => new BattleEnemyWaveVO
                {
                    waveIndex = wave + 1,
                    squadSize = size,
                    army = army.ConvertAll(squad => new UnitSquadVO { unitTypeId = squad.Unit.Id, size = squad.Size }),
                }),
            ],
            unitCosts = Recruits.Prices(city),
            costOptions = Resources.Record(SpireTalkRules.GoodsAt(city, climb, point)),
            slotsNumber = SpireTalk.Spirits,
            basicCosts = SpireTalkRules.PriceDivisor,
            mysteryChestDropChance = SpireTower.ChestChanceOf(number),
            orbs = SpireTower.OrbsOf(number),
            discount = SpireTower.DiscountOf(number),
        };
    }

    /// <summary>
    /// Returns the results of all members of the player's fellowship. Without a fellowship, returns only the player's own.
    /// </summary>
    public static SpireRankingVO RankingOf(Turn turn)
    {
        if (turn.Calendar.Running(Recurring.Spire) is not { } spire)
            return new SpireRankingVO { players = [] };
        var climb = turn.City.Climb;
        var own = new SpireShare(climb?.Won ?? 0, climb?.Orbs ?? 0);
        if (turn.Players.FindFellowship(turn.Player.Fellowship) is not { } fellowship)
            return new SpireRankingVO { players = own.Won > 0 ? [PlayerOf(turn.PlayerId, own)] : [] };
        var stand = turn.Shared<SpireStand>(fellowship.Id);
        return new SpireRankingVO
        {
            guildId = fellowship.Id,
            orbs = SpireFellows.OrbsOf(turn, fellowship, spire, turn.Now),
            players =
            [
                .. from member in fellowship.Members.Keys
                   let share = member == turn.PlayerId ? own : SpireFellows.ShareOf(stand, member, spire, turn.Now)
                   where share.Won > 0
                   orderby share.Won descending, member
                   select PlayerOf(member, share),
            ],
        };
    }

    private static SpirePlayerRankingVO PlayerOf(int id, SpireShare share) => new()
    {
        playerId = id,
        guildContribution = share.Orbs,
        progress =
        [
            .. Enumerable.Range(1, SpireTower.Levels).Select(level => new SpireProgressVO
            {
                level = level,
                numCompletedEncounters = Math.Clamp(share.Won - (level - 1) * SpireTower.Encounters, 0, SpireTower.Encounters),
            }),
        ],
    };
}
