using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class ArmyFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables =>
    [
        StaticTables.Of("battle.BattleUnitTypes", Units.Records()),
        StaticTables.Of("RaceSpecificResources", Units.Templates()),
        StaticTables.Of("effects.EffectConfigs", [Units.ArmoryEffect()]),
    ];

    public override void StartUp(Turn turn, StartupVO data) => data.army_details = ArmyRecords.Of(turn.City);

    public override IEnumerable<EffectVO> Effects(Turn turn) => ArmyRecords.Effects(turn.City);

    public override IEnumerable<ServerResponse> Gains(Turn turn) =>
        from unit in Units.Of(turn.City)
        let gained = turn.City.Stock[unit.BaseName] - turn.Before.City.Stock[unit.BaseName]
        where gained != 0
        select new ResponseArmyServiceAddUnit { ResponseData = new UnitSquadVO { unitTypeId = unit.Id, size = gained } };
}
