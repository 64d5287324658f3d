using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>Buildings as the server has changed them for a while, as during a sale.</summary>
public interface IValueManipulationDataProvider
{
    /// <summary>Whether the server sent changes for the building, be they valid now or not.</summary>
    bool IsManipulated(ICityEntityConfig config);

    /// <summary>Null unless <see cref="IsManipulated"/>.</summary>
    ICityEntityConfig? GetManipulatedConfig(ICityEntityConfig config);

    /// <inheritdoc cref="GetManipulatedConfig"/>
    IEntityProduct? GetManipulatedProduct(ICityEntityConfig config, IEntityProduct product);

    bool IsProductManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductRevenueManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductProductionTimeManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsRequirementsResourceManipulated(ICityEntityConfig config, ResourceType type);

    /// <summary>
    /// Applies the entry to the original configuration with that id, never to one that has been manipulated already.
    /// </summary>
    ICityEntityConfig ManipulateConfig(ICityEntityConfig config, IValueManipulationEntry entry);
}

public sealed class ValueManipulationDataProvider(
    IValueManipulationGetter getter, IValueManipulationSetter setter, ICityEntityConfigsGetter configs)
    : IValueManipulationDataProvider
{
    public bool IsManipulated(ICityEntityConfig config) => EntryOf(config) is not null;

    public ICityEntityConfig? GetManipulatedConfig(ICityEntityConfig config)
    {
        if (EntryOf(config) is not { } entry)
            return null;

        // A change may have begun or ended since the copies were cached. Clears the copies of all levels now, because the next
        // call will no longer notice.
        if (entry.HasDirtyPropertyTimeRanges())
            setter.ClearCloneCaches();
        if (getter.GetCachedManipulatedClone(config) is not { } clone)
            setter.AddManipulatedClone(config, clone = ManipulateConfig(config, entry));
        return clone;
    }

    public IEntityProduct? GetManipulatedProduct(ICityEntityConfig config, IEntityProduct product) =>
        GetManipulatedConfig(config)?.Production.GetProductById(product.OptionId);

    public bool IsProductManipulated(ICityEntityConfig config, IEntityProduct product) =>
        EntryOf(config)?.IsProductManipulated(product) == true;

    public bool IsProductRevenueManipulated(ICityEntityConfig config, IEntityProduct product) =>
        EntryOf(config)?.IsProductRevenueManipulated(product) == true;

    public bool IsProductProductionTimeManipulated(ICityEntityConfig config, IEntityProduct product) =>
        EntryOf(config)?.IsProductProductionTimeManipulated(product) == true;

    public bool IsRequirementsResourceManipulated(ICityEntityConfig config, ResourceType type) =>
        EntryOf(config)?.IsRequirementsResourceManipulated(type) == true;

    public ICityEntityConfig ManipulateConfig(ICityEntityConfig config, IValueManipulationEntry entry)
    {
        var stored = configs.GetConfigById(config.Id) ?? config;
        return stored.GetManipulatedClone(
            production: entry.GetManipulatedProduction(stored.Production),
            requirements: entry.GetManipulatedRequirements(stored.Requirements),
            provisions: entry.GetManipulatedProvisions(stored.Provisions),
            evolveStage: entry.GetManipulatedEvolveStage(stored.EvolveStage));
    }

    private IValueManipulationEntry? EntryOf(ICityEntityConfig config) =>
        getter.GetManipulationEntry(config.BaseEntityName, ValueManipulationEntryType.ENTITY_CONFIG);
}
