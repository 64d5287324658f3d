/*
 * Chooses the info rows for buildings of type TRADER: boosted production, production time and
 * collection bonus. The boosted production row follows the product being looked at, through the
 * view's production index.
 */
using Tessary.Client.Game.City.Windows.Infos;
using Tessary.Client.Game.City.Windows.Infos.Rows;

namespace Tessary.Client.Game.City.Windows.Switching;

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
