using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Production;

public sealed class RandomProductionRow : DefaultProductionRow
{
    public override bool ShouldBeShown() => GetResourceType() == ResourceType.RANDOM;

    protected override int GetInternalValue(ICityEntityConfig config) => GetProduct(config)?.RevenueResource?.Value ?? 0;
}
