/*
 * Matches culture residences whose production can be switched, and registers a row for the current
 * production where the general residence kind has the random and main product rows.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Infos.Kinds;

public sealed class CultureResidentialSwitchableProductionBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    /// <summary>
    /// Both conditions are needed: the type alone would take in residences with fixed production,
    /// and the policy alone would not limit the match to residences.
    /// </summary>
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) =>
        config.Type == CityEntityType.CULTURE_RESIDENTIAL && config.Production.HasPolicy(ProductionPolicy.SWITCHABLE);

    protected override void RegisterRows()
    {
        RegisterRow<SwitchableCurrentProductionRow>();
        RegisterRow<PopulationInfoRow>();
        RegisterRow<CultureInfoRow>();
        RegisterRow<ChapterFlagUpgradeRow>();
        RegisterRow<FeedingEffectInfoRow>();
        RegisterRow<RankingPointsInfoRow>();
    }
}
