/*
 * Matches culture residences and registers their production, population, culture, evolution,
 * feeding and ranking rows.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class CultureResidentialBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    /// <summary>
    /// A residence with switchable production passes this test as well as the narrower one in
    /// CultureResidentialSwitchableProductionBuildingInfoConfiguration, so the result for it
    /// depends on how the caller chooses between matches.
    /// </summary>
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.CULTURE_RESIDENTIAL;

    protected override void RegisterRows()
    {
        RegisterRow<RandomProductionRow>();
        RegisterRowFactory<DefaultProductionRowFactory>();
        RegisterRow<PopulationInfoRow>();
        RegisterRow<CultureInfoRow>();
        RegisterRow<PrestigeBonusInfoRow>();
        RegisterRowFactory<ProvisionResourcesInfoFactory>();
        RegisterRow<ChapterFlagUpgradeRow>();
        RegisterRow<FeedingEffectInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}
