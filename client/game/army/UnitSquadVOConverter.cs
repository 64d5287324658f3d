/*
 * Turns squad records into squads. An unknown unit id gives a squad of NullUnitConfig, and a null
 * list gives an empty array.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Army;

public sealed class UnitSquadVOConverter(IUnitConfigDataProvider units)
{
    public ISquad GetSquadFromVo(UnitSquadVO vo) => new Squad(units.GetUnitConfig(vo.unitTypeId), vo.size);

    public ISquad[] GetSquadsFromUnitSquadVOs(List<UnitSquadVO>? records) => [.. (records ?? []).Select(GetSquadFromVo)];
}
