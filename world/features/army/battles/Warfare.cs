namespace Tessary.World.Features;

/// <summary>What all battles have in common, wherever they take place.</summary>
internal static class Warfare
{
    public const int MaxSquads = 5;

    /// <summary>After a victory, one out of this many fallen soldiers is healed for free.</summary>
    private const int HealedShare = 5;

    public static List<BattleSquad> Muster(City city, List<UnitSquadVO>? squads)
    {
        if (squads is not { Count: > 0 and <= MaxSquads })
            throw new RefusalException("No army", "Choose up to five squads for this battle.");
        List<BattleSquad> army = [.. squads.Select(squad => new BattleSquad(Units.Find(city, squad?.unitTypeId), squad!.size))];
        if (army.Exists(squad => squad.Size < 1 || squad.Size > Recruits.SquadSizeOf(city, squad.Unit))
            || army.GroupBy(squad => squad.Unit).Any(kind => kind.Sum(squad => (long)squad.Size) > city.Stock[kind.Key.BaseName]))
            throw new RefusalException("Not enough troops", "You do not have that many troops to send.");
        return army;
    }

    /// <summary>Fights a battle, and removes the fallen troops from the city.</summary>
    /// <param name="id">The id of a battle to continue; 0 for a new battle.</param>
    public static T Decide<T>(Turn turn, List<BattleSquad> army, List<BattleSquad> enemies, int id = 0) where T : BattleStateVO,
        new()
    {
        var city = turn.City;
        var battle = Battle.Fight(army, enemies, turn.Chance);
        if (id == 0)
            id = ++city.BattlesFought;
        var units = battle.Fighters.ConvertAll(fighter => Describe(fighter, battle.IsWon));
        city.LastBattle = new FoughtBattle(id, []);
        foreach (var (fighter, record) in battle.Fighters.Zip(units))
        {
            var lost = record.startAmountOfUnits - record.amountOfUnits;
            if (!fighter.IsPlayers || lost == 0)
                continue;
            city.Stock.Add(fighter.Unit.BaseName, -lost);
            city.LastBattle.Fallen[fighter.Id] =
                new FallenUnits(fighter.Unit.BaseName, lost, fighter.Size, Recruits.PriceOf(fighter.Unit, lost));
        }

        return new T
        {
            battleId = id,
            completedWave = 1,
            totalWaves = 1,
            reviveCosts = city.LastBattle.Fallen.ToDictionary(fallen => fallen.Key, fallen => fallen.Value.Price),
            state = new BattleRealmStateVO { winnerBit = battle.IsWon ? 1 : 2, unitsOrder = units, stepHistory = [] },
        };
    }

    public static bool IsWon(BattleStateVO result) => result.state.winnerBit == 1;

    private static BattleUnitVO Describe(Battle.Fighter fighter, bool isWon)
    {
        var healed = isWon && fighter.IsPlayers ? (fighter.Size - fighter.Alive) / HealedShare : 0;
        return new BattleUnitVO
        {
            unitId = fighter.Id,
            teamFlag = fighter.IsPlayers ? 1 : 2,
            unitType = new BattleUnitTypeVO { unitTypeId = fighter.Unit.Id },
            startAmountOfUnits = fighter.Size,
            amountOfUnits = fighter.Alive + healed,
            amountOfHealedUnits = healed,
        };
    }
}
