/*
 * Pairs the current and next reference products by position and makes one row per pair, but only
 * for buildings that NeedsRowPerResource accepts.
 */
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

/// <summary>A row for each kind that a building of several kinds yields, now or at its next level.</summary>
public sealed class MixedResourcesProductionInfoFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        if (!production.NeedsRowPerResource(subject.Current.Production))
            return [];

        var current = production.GetReferenceProducts(subject.Current.Production.Products);
        // The next products are put in the order of the current ones, since the pairing below goes
        // by index alone.
        var next = production.SyncSortingByType(
            production.GetReferenceProducts(subject.Next?.Production.Products ?? []), current);
        // The longer list sets the count, so 2 products now and 3 at the next level give 3 rows,
        // the last without a current product.
        return Enumerable.Range(0, Math.Max(current.Count, next.Count)).Select(index =>
            CreateRow<MixedResourcesProductionRow>(subject, (current.ElementAtOrDefault(index), next.ElementAtOrDefault(index))));
    }
}
