using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Buildings.Expiring;

/// <summary>A card for one product of an expiring building. The background shows how rare the produced item is.</summary>
public sealed class ProductionCardExpiring : ProductionCardSupplies
{
    [Wired] private readonly Image background = null!;

    [Inject] private readonly IProductionDataProvider production = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override void Refresh()
    {
        base.Refresh();
        background.Sprite = settings.GetRarityDefinition(production.GetProductRarity(Product))?.Banner;
    }
}
