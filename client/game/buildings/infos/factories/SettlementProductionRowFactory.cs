/*
 * Walks the products of the current level and compares each with the product in the same slot of
 * the next level, to decide between one row and two.
 */
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

/// <summary>A row for each thing that a building of guests makes; two of them where the upgrade changes it.</summary>
public sealed class SettlementProductionRowFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        var next = subject.Next is null ? [] : production.GetProducts(subject.Next);
        foreach (var (slot, product) in production.GetProducts(subject.Current).Index())
        {
            // A product teased at level 5 has no row at level 4 and gets one from level 5 on.
            // Skipped products still count towards the slot.
            if (product.TeasedAtLevel > subject.Current.Level)
                continue;
            // A slot that the next level lacks counts as unchanged, which also keeps the index
            // within the list.
            var changes = subject.IsOnUpgradeTab && slot < next.Count
                && next[slot].RevenueResource?.Type != product.RevenueResource?.Type;
            yield return CreateRow<SettlementGoodProductionRow>(changes ? subject with { Next = null } : subject, slot);
            if (changes)
                yield return CreateRow<SettlementGoodProductionRow>(subject with { IsNewAtNextLevel = true }, slot);
        }
    }
}
