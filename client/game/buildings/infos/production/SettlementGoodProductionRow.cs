namespace Tessary.Client.Game.Buildings.Infos.Production;

/// <summary>One of the things that a building of guests makes, by its place among them.</summary>
public sealed class SettlementGoodProductionRow(int productSlot) : DefaultProductionRow
{
    public override bool ShouldBeShown() => (EntityProduct ?? NextLevelEntityProduct) is not null;

    protected override IEntityProduct? GetProduct(ICityEntityConfig config) =>
        config.Production.Products.ElementAtOrDefault(productSlot);

    protected override string FormatYield(int amount, int seconds, ICityEntityConfig config) => FormatManual(amount, seconds, config);
}
