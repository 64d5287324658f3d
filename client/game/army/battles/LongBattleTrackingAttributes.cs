using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army.Battles;

/// <param name="OwnUnits">The player's squads. Null for the second and later waves of a battle.</param>
public readonly record struct LongBattleTrackingAttributes(
    string DeviceBrand,
    string DeviceModel,
    ICurrentWorld? World,
    int PlayerChapter,
    IReadOnlyList<ICityEntity> AncientWonders,
    IReadOnlyList<ISquad>? OwnUnits,
    IReadOnlyList<ISquad> EnemyUnits,
    int BattleTime,
    EncounterType BattleType,
    IBattleResult BattleResult,
    bool WasNetworkInterrupted);
