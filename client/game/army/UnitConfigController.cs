/*
 * Turns each row of the unit data into a UnitConfig and adds it to the model. If two rows share an
 * id, the later one replaces the earlier.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Army;

public sealed class UnitConfigController(IUnitConfigModelSetters model)
    : StaticDataController<BattleUnitTypeVO>(StaticDataConfiguration.UNIT_CONFIGS)
{
    protected override void SetConfigModelInternal(List<BattleUnitTypeVO> rows) =>
        rows.ForEach(row => model.AddUnitConfig(new UnitConfig(row)));
}
