/*
 * Matches academies and registers their stats: a factory that adds a row for each bonus, then
 * single rows for spell production, the number of production slots and ranking points.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class AcademyBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.ACADEMY;

    protected override void RegisterRows()
    {
        RegisterRowFactory<BuildingBonusesInfoFactory>();
        RegisterRow<SpellProductionRow>();
        RegisterRow<ProductionSlotsCountInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}
