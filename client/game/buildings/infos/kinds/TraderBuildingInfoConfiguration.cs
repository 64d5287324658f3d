/*
 * Matches the trader and registers its production, production time, two collection bonuses and
 * ranking points. Production uses the boosted row because its amount is worked out from effects on
 * the building.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class TraderBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.TRADER;

    protected override void RegisterRows()
    {
        RegisterRow<BoostedProductionRow>();
        RegisterRow<ProductionTimeInfoRow>();
        RegisterRow<SeedCollectionBonusInfoRow>();
        RegisterRow<UnuriumCollectionBonusInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}
