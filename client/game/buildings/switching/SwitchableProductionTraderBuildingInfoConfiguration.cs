/*
 * Chooses the tooltip rows for traders: the boosted amount, the production time and the collection
 * bonus. The type alone decides, so a trader matches even without the SWITCHABLE policy.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Infos.Rows;

namespace Tessary.Client.Game.Buildings.Switching;

public sealed class SwitchableProductionTraderBuildingInfoConfiguration : AbstractBuildingInfoConfiguration
{
    public override bool IsUsedForCityEntityConfig(ICityEntityConfig config) => config.Type == CityEntityType.TRADER;

    protected override void RegisterRows()
    {
        RegisterRow<SwitchableBoostedProductionRow>();
        RegisterRow<ProductionTimeInfoRow>();
        RegisterRow<SwitchableCollectionBonusInfoRow>();
    }
}
