/*
 * Turns the SET_BUILDINGS rows into BuildingSet objects and hands them to the model setter as one
 * list, which replaces the list held before.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Buildings.Sets;

public sealed class SetBuildingsConfigStaticDataController(ISetBuildingsModelSetter sets)
    : StaticDataController<BuildingSetVO>(StaticDataConfiguration.SET_BUILDINGS)
{
    protected override void SetConfigModelInternal(List<BuildingSetVO> rows) =>
        sets.SetBuildingSets(rows.ConvertAll(IBuildingSet (row) => new BuildingSet(row)));
}
