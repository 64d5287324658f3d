/*
 * Chooses the tooltip rows for switchable buildings: the amount of the selected product, then the
 * production time. Traders are left to SwitchableProductionTraderBuildingInfoConfiguration, so no
 * config matches both classes.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Switching;

public sealed class SwitchableProductionBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) =>
        config.Type != CityEntityType.TRADER && config.Production.HasPolicy(ProductionPolicy.SWITCHABLE);

    protected override void RegisterRows()
    {
        RegisterRow<SwitchableIndexedProductionRow>();
        RegisterRow<ProductionTimeInfoRow>();
    }
}
