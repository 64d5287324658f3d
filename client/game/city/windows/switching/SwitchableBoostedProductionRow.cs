using Tessary.Client.Game.City.Windows.Infos.Production;
using Tessary.Client.Game.Model.Effects;

namespace Tessary.Client.Game.City.Windows.Switching;

/// <summary>What effects bring of the product that is being looked at.</summary>
public sealed class SwitchableBoostedProductionRow(
    ISwitchableProductionViewDataProvider view, IEffectsModelDataProvider effects, ICityEntitiesModelDataProvider entities)
    : BoostedProductionRow(effects, entities)
{
    protected override int? OptionId => view.ProductionIndex;
}
