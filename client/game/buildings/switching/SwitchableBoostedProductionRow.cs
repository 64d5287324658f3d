using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos.Production;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>What effects bring of the product that is being looked at.</summary>
public sealed class SwitchableBoostedProductionRow(
    ISwitchableProductionViewDataProvider view, IEffectsModelDataProvider effects, IEffectConfigModelDataProvider effectConfigs,
    ICityEntitiesModelDataProvider entities)
    : BoostedProductionRow(effects, effectConfigs, entities)
{
    protected override int? OptionId => view.ProductionIndex;
}
