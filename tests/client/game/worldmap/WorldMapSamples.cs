using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Army.Battles;
using Tessary.Client.Game.WorldMap;
using Tessary.Client.Game.WorldMap.Encounters;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

/// <summary>What the windows of the world map are opened with.</summary>
internal static class WorldMapSamples
{
    [Sample]
    public static IScoutableProvince Scoutable() =>
        new ScoutableProvince(new() { location = new() { r = 1, q = 0 }, state = "UNLOCKED", costs = 250 });

    [Sample]
    public static IScoutData Scout() => new ScoutData(
        new() { destination = new() { r = 1, q = 0 }, total_time = 600, time_left = 400, instant_costs = 12 });

    [Sample]
    public static ITournamentProvince Tournament() =>
        new TournamentProvince(new() { r = 0, q = 1, level = 2, number = 3, remainingTime = 4000 });

    [Sample]
    public static IEncounterSetter Encounter(TestClient client)
    {
        var squads = new UnitSquadVOConverter(client.Get<IUnitConfigDataProvider>());
        string[] enemies = ["mob_cutpurse_1", "mob_poacher_2", "mob_witch_3", "mob_tghm_1"];
        return new DefaultEncounter(
            new EncounterVO
            {
                number = 2,
                costs = new() { resources = new() { ["marble"] = 12, ["supplies"] = 300, ["premium"] = 7 } },
                enemyWaves = [new() { squadSize = 24, waveIndex = 1,
                    army = [.. enemies.Select(id => new UnitSquadVO { unitTypeId = id, size = 8 })] }],
            },
            squads, new OffsetCoordinate(0, -1));
    }

    [Sample]
    public static void Battle(TestClient client) => client.Get<IBattleResultModelManipulator>().Update(new InstantBattleResultVO
    {
        battleId = 1,
        reviveCosts = new() { [0] = 9 },
        state = new()
        {
            winnerBit = 1,
            unitsOrder =
            [
                Squad(0, 1, "hb_lm_1", 12, 7), Squad(1, 1, "hb_hm_1", 2, 2), Squad(2, 2, "mob_witch_2", 6, 0),
                    Squad(3, 2, "mob_tghm_1", 3, 0),
            ],
        },
    });

    [Sample]
    public static BattleResultSlotData Wounded(TestClient client) => new()
    {
        UnitConfig = client.Get<IUnitConfigDataProvider>().GetUnitConfigIterator().First(),
        UnitId = 0,
        UnitsNum = 7,
        SquadSize = 12,
        HealingCost = 9,
    };

    private static BattleUnitVO Squad(int id, int team, string unit, int size, int alive) => new()
    {
        unitId = id,
        teamFlag = team,
        unitType = new() { unitTypeId = unit },
        startAmountOfUnits = size,
        amountOfUnits = alive,
    };
}
