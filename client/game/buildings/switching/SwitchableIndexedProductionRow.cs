using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Production;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>A row of a product's tooltip: the amount that the building makes of this product.</summary>
public sealed class SwitchableIndexedProductionRow(ISwitchableProductionViewDataProvider view) : DefaultProductionRow
{
    protected override IEntityProduct? GetProduct(ICityEntityConfig config) => config == CurrentLevelEntityConfig
        ? config.Production.Products.ElementAtOrDefault(view.ProductionIndex - 1)
        : base.GetProduct(config);
}
