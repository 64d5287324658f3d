/*
 * Matches culture buildings and registers a broad set of rows, since buildings of this one type
 * may produce, give bonuses, feed pets or evolve by chapter.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class CultureBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.CULTURE;

    protected override void RegisterRows()
    {
        RegisterRow<CultureInfoRow>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRowFactory<BuildingBonusesInfoFactory>();
        // Boosts are found by the building's base name, so a culture building without a configured
        // production boost gets no row from this factory.
        RegisterRowFactory<ResourceProductionBoostInfoFactory>();
        RegisterRow<ChapterFlagUpgradeRow>();
        RegisterRow<FeedingEffectInfoRow>();
        RegisterRow<RandomProductionRow>();
        RegisterRow<PrestigeBonusInfoRow>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<RankingPointsInfoRow>();
    }
}
