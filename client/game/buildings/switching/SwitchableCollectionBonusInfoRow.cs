using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>A row of a product's tooltip: the bonus that the player gets with each collection.</summary>
public sealed class SwitchableCollectionBonusInfoRow(ISwitchableProductionViewDataProvider view) : AbstractCollectionBonusInfoRow
{
    public override ResourceType? GetResourceType() => GetCurrentProduct()?.RevenueResource?.Type;

    protected override IEntityProduct? GetCurrentProduct() =>
        CurrentLevelEntityConfig.Production.Products.ElementAtOrDefault(view.ProductionIndex - 1);
}
