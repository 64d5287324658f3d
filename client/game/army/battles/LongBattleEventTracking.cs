/*
 * Turns the attributes of a slow battle into a named event with key and value pairs. The name
 * contains the encounter type and whether the network was interrupted, so stable and interrupted
 * battles are counted separately.
 */
using System.Globalization;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Reports that the server needed unusually long for a battle.</summary>
public sealed class LongBattleEventTracking(LongBattleTrackingAttributes battle) : CustomEvent(
    $"LongBattle_{battle.BattleType.Name}: {(battle.WasNetworkInterrupted ? "NetworkInterrupted" : "StableNetwork")}",
    ("deviceBrand", battle.DeviceBrand),
    ("deviceModel", battle.DeviceModel),
    ("world", battle.World?.World.Id),
    ("playerChapter", battle.PlayerChapter.ToString(CultureInfo.InvariantCulture)),
    ("battleTime", battle.BattleTime),
    ("victory", battle.BattleResult.IsWinner),
    ("ownSquadSize", SizeOf(battle.OwnUnits?.Take(1))),
    ("ownArmySize", SizeOf(battle.OwnUnits)),
    ("enemySquadSize", SizeOf(battle.EnemyUnits.Take(1))),
    ("enemyArmySize", SizeOf(battle.EnemyUnits)),
    ("ownUnits", battle.OwnUnits is null ? NO_UNIT_INFO : string.Join(", ", battle.OwnUnits)),
    ("enemyUnits", string.Join(", ", battle.EnemyUnits)),
    ("ancientWonders", string.Join(", ", battle.AncientWonders)))
{
    private const string NO_UNIT_INFO = "No unit info for wave battle > 1";

    /// <summary>
    /// Adds up units times weight: 5 units of weight 4 give 20. Null squads, as in later waves,
    /// give -1, which differs from the 0 of an empty army. Callers pass only the first squad to get
    /// a squad size.
    /// </summary>
    private static int SizeOf(IEnumerable<ISquad>? squads) =>
        squads?.Sum(squad => squad.UnitsNum * squad.UnitConfig.UnitWeight) ?? -1;
}
