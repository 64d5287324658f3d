/*
 * Holds the changes to one building and works them out against the values passed in. The
 * GetManipulated methods end in Apply, which picks the properties of one class, skips those
 * outside their time range and records in WasProcessed which ones took effect.
 * HasDirtyPropertyTimeRanges compares that record with the clock, which tells the caller when
 * copies built earlier must be made again. The queries about products and requirements look only
 * at the clock and the target, and leave the record alone.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

public enum ValueManipulationEntryType
{
    UNKNOWN,
    ENTITY_CONFIG,
}

/// <summary>
/// All changes to the values of one building, such as its costs. The methods apply only the changes that are valid now.
/// </summary>
public interface IValueManipulationEntry
{
    /// <summary>The building's base name.</summary>
    string Target { get; }

    ValueManipulationEntryType Type { get; }
    IEntityProduct GetManipulatedProduct(IEntityProduct product);

    /// <summary>Returns the production with this entry's changes, which can also add new products.</summary>
    ICityEntityProduction GetManipulatedProduction(ICityEntityProduction production);

    ICityEntityRequirements GetManipulatedRequirements(ICityEntityRequirements requirements);
    ICityEntityProvisions GetManipulatedProvisions(ICityEntityProvisions provisions);
    int GetManipulatedEvolveStage(int stage);

    /// <summary>Whether a temporary change, such as a sale, may have begun or ended since the last calculation.</summary>
    bool HasDirtyPropertyTimeRanges();

    bool IsProductManipulated(IEntityProduct product);
    bool IsProductProductionTimeManipulated(IEntityProduct product);

    /// <summary>Whether the amount that the product yields is changed. Changes to the type of resource do not count.</summary>
    bool IsProductRevenueManipulated(IEntityProduct product);

    bool IsRequirementsResourceManipulated(ResourceType type);
}

public sealed class ValueManipulationEntry(
    ValueManipulationEntryType type, string target, params AbstractValueManipulationProperty[] properties)
    : IValueManipulationEntry
{
    public string Target => target;
    public ValueManipulationEntryType Type => type;

    public IEntityProduct GetManipulatedProduct(IEntityProduct product)
    {
        var time = product.ProductionTime;
        var revenue = product.Revenue;
        var applied = Apply<AbstractProductsManipulationProperty>(property =>
        {
            // A change to another product must not count as applied, or this product would be
            // cloned for nothing.
            if (property.OptionId != product.OptionId)
                return false;

            // The time is computed from the product's own time, so the later of two time changes
            // counts, while changes to the revenue build on each other. A change of kind keeps
            // only the last yield: amounts of 100 and 40 with a multiplier of 2 become a single 80
            // of the new kind. A change of amount treats each yield separately and would give 200
            // and 80.
            if (property is ProductsProductionTimeManipulationProperty)
                time = property.ApplyTo(product.ProductionTime);
            else if (property is ProductsRevenueTypeManipulationProperty { ResourceType: var kind })
                revenue = new(revenue.TakeLast(1).Select(yield => new Resource(kind, property.ApplyTo(yield.Value))));
            else
                revenue = new(revenue.Select(yield => yield with { Value = property.ApplyTo(yield.Value) }));
            return true;
        });
        return applied ? product.GetManipulatedClone(product.OptionId, time, revenue) : product;
    }

    public ICityEntityProduction GetManipulatedProduction(ICityEntityProduction production)
    {
        IEnumerable<IEntityProduct> products = production.Products;
        // Except also removes duplicates, so two changes to one missing option add one product.
        // With products 1 and 2 and a change for option 5, the list is just 5.
        var missing = properties.OfType<AbstractProductsManipulationProperty>()
            .Select(property => property.OptionId).Except(products.Select(product => product.OptionId)).ToList();
        // A new option needs an existing product as its template, so a production without products
        // stays empty.
        if (missing.Count > 0 && production.Products is [var first, ..])
        {
            products = products
                .Concat(missing.Select(option => first.GetManipulatedClone(option, first.ProductionTime, first.Revenue)))
                .OrderBy(product => product.OptionId);
        }

        // Added copies pass through the same step as the others, since they carry the first
        // product's time and revenue until their own changes are applied.
        return production.GetManipulatedClone([.. products.Select(GetManipulatedProduct)]);
    }

    public ICityEntityRequirements GetManipulatedRequirements(ICityEntityRequirements requirements)
    {
        // Works on a copy, so the costs of the configuration passed in stay as they are.
        var costs = requirements.Costs.MutableCopy();
        var applied = Apply<RequirementsManipulationProperty>(property =>
        {
            // Reads from the copy, so changes to one resource add up: 200 halved twice gives 50.
            costs.SetValueFor(property.ResourceType, property.ApplyTo(costs.GetValueFor(property.ResourceType)));
            return true;
        });
        return applied ? requirements.GetManipulatedClone(costs) : requirements;
    }

    public ICityEntityProvisions GetManipulatedProvisions(ICityEntityProvisions provisions)
    {
        var resources = provisions.Resources.MutableCopy();
        var applied = Apply<ProvisionsManipulationProperty>(property =>
        {
            var before = resources.GetValueFor(property.ResourceType);
            var after = property.ApplyTo(before);
            // A change without effect, such as doubling 0, is neither written nor counted. If that
            // holds for all of them, the caller gets the same provisions object back.
            if (after != before)
                resources.SetValueFor(property.ResourceType, after);
            return after != before;
        });
        return applied ? provisions.GetManipulatedClone(resources) : provisions;
    }

    public int GetManipulatedEvolveStage(int stage)
    {
        // The handler updates the parameter itself, so each change starts from the result of the
        // one before.
        Apply<EvolveStageManipulationProperty>(property =>
        {
            var before = stage;
            stage = property.ApplyTo(before);
            return stage != before;
        });
        return stage;
    }

    /// <summary>
    /// If a sale was applied at noon and ended at six, then at seven it is out of range but still
    /// marked as processed, so the result is true. The next Apply clears the mark.
    /// </summary>
    public bool HasDirtyPropertyTimeRanges() => properties.Any(property => property.IsInTimeRange != property.WasProcessed);

    public bool IsProductManipulated(IEntityProduct product) => Changes<AbstractProductsManipulationProperty>(product);

    public bool IsProductProductionTimeManipulated(IEntityProduct product) =>
        Changes<ProductsProductionTimeManipulationProperty>(product);

    public bool IsProductRevenueManipulated(IEntityProduct product) => Changes<ProductsRevenueValueManipulationProperty>(product);

    public bool IsRequirementsResourceManipulated(ResourceType resourceType) => properties
        .OfType<RequirementsManipulationProperty>()
        .Any(property => property.IsInTimeRange && property.ResourceType == resourceType);

    public override string ToString() => $"Target: {Target}, Handler: {Type}";

    /// <summary>
    /// Ignores WasProcessed, so the answer is right even before anything has been computed.
    /// </summary>
    private bool Changes<TProperty>(IEntityProduct product) where TProperty : AbstractProductsManipulationProperty =>
        properties.OfType<TProperty>().Any(property => property.IsInTimeRange && property.OptionId == product.OptionId);

    /// <summary>
    /// Applies the properties of the given type that are valid now. Returns whether the handler has applied any of them.
    /// </summary>
    private bool Apply<TProperty>(Func<TProperty, bool> handler) where TProperty : AbstractValueManipulationProperty
    {
        var applied = false;
        foreach (var property in properties)
        {
            // The mark is cleared for expired properties of any class, not just TProperty. For
            // valid ones it is set only when the handler reports an effect.
            if (!property.IsInTimeRange)
                property.WasProcessed = false;
            else if (property is TProperty own && handler(own))
                applied = property.WasProcessed = true;
        }

        return applied;
    }
}
