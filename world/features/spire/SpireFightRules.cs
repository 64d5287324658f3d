namespace Tessary.World.Features;

/// <summary>
/// Battles in the spire, against up to three waves of enemies. The troops that survive a wave fight the next one.
/// </summary>
internal static class SpireFightRules
{
    public static InstantSpireBattleResultVO Begin(Turn turn, int point, List<UnitSquadVO>? squads) =>
        FightWave(turn, Climbing.AtEncounter(turn, point, SpireClimb.Available), Warfare.Muster(turn.City, squads), wave: 1);

    public static InstantSpireBattleResultVO GoOn(Turn turn, int battleId)
    {
        var (climb, fight) = Running(turn, battleId);
        List<BattleSquad> army = [];
        foreach (var squad in fight.Army)
        {
            // Some of the troops may have fallen in another battle since the last wave.
            var unit = Units.Find(turn.City, squad.Unit);
            var left = turn.City.Stock[unit.BaseName] - army.Where(other => other.Unit == unit).Sum(other => other.Size);
            if (Math.Min(squad.Size, left) is > 0 and var size)
                army.Add(new BattleSquad(unit, size));
        }

        return FightWave(turn, climb, army, fight.Wave + 1, battleId);
    }

    /// <summary>Returns the result of the last wave. Troops that were healed since then are included.</summary>
    public static SpireBattleStateVO Describe(Turn turn, int battleId)
    {
        var fight = Running(turn, battleId).Fight;
        var outcome = WireJson.Deserialize<SpireBattleStateVO>(fight.Outcome)!;
        foreach (var (unit, squad) in outcome.state.unitsOrder.Zip(fight.Army))
            unit.amountOfUnits = squad.Size;
        outcome.reviveCosts = turn.City.LastBattle is { } last && last.Id == battleId
            ? last.Fallen.ToDictionary(fallen => fallen.Key, fallen => fallen.Value.Price)
            : [];
        return outcome;
    }

    /// <summary>Gives up a battle. The player's next battle begins with the first wave again.</summary>
    public static void Retreat(City city, int battleId)
    {
        if (city.Climb is { Fight: { } fight } climb && fight.Id == battleId)
        {
            climb.Fight = null;
            climb.State = SpireClimb.Available;
        }
    }

    /// <summary>Adds healed troops to a squad, so that they fight in the next wave.</summary>
    public static void Rejoin(City city, int battleId, int squad, int amount)
    {
        if (city.Climb?.Fight is { } fight && fight.Id == battleId && fight.Army.ElementAtOrDefault(squad) is { } hurt)
            fight.Army[squad] = hurt with { Size = hurt.Size + amount };
    }

    private static (SpireClimb Climb, SpireFight Fight) Running(Turn turn, int battleId) =>
        Climbing.Current(turn) is { Fight: { } fight } climb && fight.Id == battleId
            ? (climb, fight)
            : throw new RefusalException("No battle", "This battle is over.");

    private static InstantSpireBattleResultVO FightWave(Turn turn, SpireClimb climb, List<BattleSquad> army, int wave, int id = 0)
    {
        var waves = SpireTower.EnemiesOf(turn.City, SpireTower.NumberOf(climb.Level, climb.Point));
        var result = Warfare.Decide<InstantSpireBattleResultVO>(turn, army, waves[wave - 1], id);
        result.completedWave = wave;
        result.totalWaves = waves.Count;
        if (!Warfare.IsWon(result))
        {
            climb.Fight = null;
            climb.State = SpireClimb.Available;
        }
        else if (wave == waves.Count)
        {
            Climbing.Win(turn, climb);
        }
        else
        {
            climb.State = SpireClimb.Battle;
            climb.Fight = new SpireFight(
                result.battleId, wave,
                [.. army.Zip(result.state.unitsOrder, (squad, left) => new SpireSquad(squad.Unit.Id, left.amountOfUnits))],
                WireJson.SerializeToString(new SpireBattleStateVO
                {
                    state = result.state,
                    battleId = result.battleId,
                    completedWave = wave,
                    totalWaves = waves.Count,
                    reviveCosts = result.reviveCosts,
                }));
        }

        return result;
    }
}
