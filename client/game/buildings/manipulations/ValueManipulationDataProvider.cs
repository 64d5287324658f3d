using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Manipulations;

/// <summary>Provides buildings whose values the server has changed for a limited time, for example for a sale.</summary>
public interface IValueManipulationDataProvider
{
    /// <summary>Whether the server has sent changes for the building, even if none of them is valid now.</summary>
    bool IsManipulated(ICityEntityConfig config);

    /// <summary>Returns null if the server has sent no changes for the building.</summary>
    ICityEntityConfig? GetManipulatedConfig(ICityEntityConfig config);

    /// <inheritdoc cref="GetManipulatedConfig"/>
    IEntityProduct? GetManipulatedProduct(ICityEntityConfig config, IEntityProduct product);

    bool IsProductManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductRevenueManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsProductProductionTimeManipulated(ICityEntityConfig config, IEntityProduct product);
    bool IsRequirementsResourceManipulated(ICityEntityConfig config, ResourceType type);

    /// <summary>Returns a copy of the configuration with the given changes. Earlier changes are not kept.</summary>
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

        // When a temporary change, such as a sale, begins or ends, the cached copies are out of date.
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
