/*
 * Builds the main product's row by comparing the resource types of the current and next reference
 * products. It yields nothing for buildings that need a row per resource, which
 * MixedResourcesProductionInfoFactory covers under the opposite condition.
 */
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Production;

namespace Tessary.Client.Game.Buildings.Infos.Factories;

/// <summary>The main product's row; two of them where the upgrade changes what is produced.</summary>
public sealed class DefaultProductionRowFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        if (production.NeedsRowPerResource(subject.Current.Production))
            yield break;

        var (current, next) = (subject.Current.Production.ReferenceProduct, subject.Next?.Production.ReferenceProduct);
        var isSameKind = current?.RevenueResource?.Type == next?.RevenueResource?.Type;
        // When the kind changes, Next is dropped so that amounts of different resources are not
        // compared. A change from coins to supplies gives a coins row without an upgrade value,
        // then a new supplies row on the upgrade tab.
        if (current is not null)
            yield return CreateRow<DefaultProductionRow>(isSameKind ? subject : subject with { Next = null });
        if (!isSameKind && subject.IsOnUpgradeTab && next is not null)
            yield return CreateRow<DefaultProductionRow>(subject with { IsNewAtNextLevel = true });
    }
}
