/*
 * Turns a BuildingInfoSubject into rows, with one factory for each way to split the stats, such as
 * by bonus, capacity, product or boost target. The factories decide which rows exist and which
 * subject each row gets, while the row itself decides whether it is shown. Where an upgrade
 * changes the kind of product, the old product gets a copy of the subject without Next, and the
 * new one a copy marked IsNewAtNextLevel.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Infos.Production;
using Tessary.Client.Game.Buildings.Infos.Rows;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Provisions;

namespace Tessary.Client.Game.Buildings.Infos;

public sealed class BuildingBonusesInfoFactory(IBonusProvider bonuses, ICityModelDataProvider city) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        bonuses.CreateBonuses(subject.Current, subject.IsOnUpgradeTab, city.GetEntityById(subject.EntityId))
            .Select(bonus => CreateRow<BuildingBonusRow>(subject, bonus));
}

public sealed class CapacityBuildingInfoFactory : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        subject.Current.Capacities.Ids.Select(type => CreateRow<CapacityInfoRow>(subject, type));
}

/// <summary>Creates a row for the building's main product, and a second row if an upgrade replaces the product.</summary>
public sealed class DefaultProductionRowFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        // MixedResourcesProductionInfoFactory makes the opposite check, so a building gets its
        // production rows from only one of the two, even if both are registered.
        if (production.NeedsRowPerResource(subject.Current.Production))
            yield break;

        var current = subject.Current.Production.ReferenceProduct;
        var next = subject.Next?.Production.ReferenceProduct;
        // Two missing types count as the same kind. Without a next level, a product with revenue
        // counts as a different kind, which has no effect: Next is already null and the second row
        // needs a next product.
        var isSameKind = current?.RevenueResource?.Type == next?.RevenueResource?.Type;
        if (current is not null)
            yield return CreateRow<DefaultProductionRow>(isSameKind ? subject : subject with { Next = null });
        // If a product of type A becomes type B, the upgrade tab gets a row for A without an
        // upgrade value and a row for B without a current value. The normal tab gets only the row
        // for A.
        if (!isSameKind && subject.IsOnUpgradeTab && next is not null)
            yield return CreateRow<DefaultProductionRow>(subject with { IsNewAtNextLevel = true });
    }
}

/// <summary>
/// Creates a row for each resource that a building makes, if <see cref="MixedProductions.NeedsRowPerResource"/> is true.
/// </summary>
public sealed class MixedResourcesProductionInfoFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        if (!production.NeedsRowPerResource(subject.Current.Production))
            return [];

        var current = production.GetReferenceProducts(subject.Current.Production.Products);
        // The pairs below are matched by index, so the next level's products must first be put in
        // the order of the current ones.
        var next = production.SyncSortingByType(
            production.GetReferenceProducts(subject.Next?.Production.Products ?? []), current);
        // The longer list sets the number of rows, and the shorter one is padded with defaults: 2
        // current and 3 next products give 3 rows, the last without a current product. The inner
        // parentheses pass each pair as a single constructor argument.
        return Enumerable.Range(0, Math.Max(current.Count, next.Count)).Select(index =>
            CreateRow<MixedResourcesProductionRow>(subject, (current.ElementAtOrDefault(index), next.ElementAtOrDefault(index))));
    }
}

public sealed class ProvisionResourcesInfoFactory(IProvisionResourcesDataProvider provisions) : BuildingInfoFactory
{
    /// <summary>
    /// On the upgrade tab the types come from the next level alone, so a resource that the upgrade
    /// drops gets no row, and without a next level there are no rows.
    /// </summary>
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        ((subject.IsOnUpgradeTab ? subject.Next : subject.Current)?.Provisions.Resources.Ids ?? [])
            .Where(provisions.IsProvisionResource)
            .Select(type => CreateRow<ProvisionResourceInfoRow>(subject, type));
}

public sealed class ResourceProductionBoostInfoFactory(IEffectConfigModelDataProvider effectConfigs) : BuildingInfoFactory
{
    /// <summary>
    /// Effects are looked up by base name, which leaves the level to GetFactorByLevel. An effect
    /// with two targets gives two rows with the same factor.
    /// </summary>
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject) =>
        from effect in effectConfigs.GetEffectConfigsByConfigBaseName(subject.Current.BaseEntityName) ?? []
        where effect.EffectName == EffectActionName.RESOURCE_PRODUCTION_BOOST
        from target in effect.Targets
        select CreateRow<ResourceProductionBoostInfoRow>(
            subject, ResourceType.GetResourceTypeForString(target), effect.GetFactorByLevel(subject.Current.Level));
}

/// <summary>Creates a row for each product of a building that belongs to a guest race, such as the dwarfs.</summary>
public sealed class SettlementProductionRowFactory(IProductionDataProvider production) : BuildingInfoFactory
{
    public override IEnumerable<IBuildingInfoRow> GetBuildingInfoRows(BuildingInfoSubject subject)
    {
        var next = subject.Next is null ? [] : production.GetProducts(subject.Next);
        // The index also counts the products skipped below, so slot stays the position in the full
        // product list, which both next and the rows rely on.
        foreach (var (slot, product) in production.GetProducts(subject.Current).Index())
        {
            // A product teased at level 5 is skipped at level 4 and gets its row from level 5 on.
            if (product.TeasedAtLevel > subject.Current.Level)
                continue;
            // Products are compared by position. A slot that the next level lacks does not count
            // as changed, so its row keeps the full subject.
            var changes = subject.IsOnUpgradeTab && slot < next.Count
                && next[slot].RevenueResource?.Type != product.RevenueResource?.Type;
            yield return CreateRow<SettlementGoodProductionRow>(changes ? subject with { Next = null } : subject, slot);
            if (changes)
                yield return CreateRow<SettlementGoodProductionRow>(subject with { IsNewAtNextLevel = true }, slot);
        }
    }
}
