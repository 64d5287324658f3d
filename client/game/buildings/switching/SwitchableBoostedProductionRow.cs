using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos.Production;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>A row of a product's tooltip: the amount that comes from effects on the building.</summary>
public sealed class SwitchableBoostedProductionRow(
    ISwitchableProductionViewDataProvider view, IEffectsModelDataProvider effects, IEffectConfigModelDataProvider effectConfigs,
    ICityEntitiesModelDataProvider entities)
    : BoostedProductionRow(effects, effectConfigs, entities)
{
    protected override int? OptionId => view.ProductionIndex;
}
