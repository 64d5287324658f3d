/*
 * Answers questions about evolving buildings and builds the configuration that a building has at a
 * given stage. GetCityEntityAtEvolveStage takes the stage's changes from the model, turns them
 * into value manipulations, applies these to the given configuration and caches the result. The
 * other queries read the model on each call. Invalidate empties the cache, because its entries are
 * derived from the model's data and would otherwise outlive it.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Manipulations;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingsDataProvider
{
    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);

    /// <summary>Returns the building's configuration at the given stage. Null if there is no such stage.</summary>
    ICityEntityConfig? GetCityEntityAtEvolveStage(ICityEntityConfig config, int stage);

    bool IsEvolvingBuildingAtMaxStage(ICityEntityConfig config);

    bool IsEvolvingBuilding(ICityEntityConfig? config);

    /// <summary>The base names of the buildings that the item evolves.</summary>
    List<string> GetCityEntityConfigIDsForEvoItem(string evoItemId);
}

/// <summary>Creates the configuration of each stage by changing some values of the building's original configuration.</summary>
public sealed class EvolvingBuildingsDataProvider(
    IEvolvingBuildingsGetter model, Lazy<IValueManipulationDataProvider> manipulations, IValueManipulationActionFactory actions)
    : InvalidatableModel, IEvolvingBuildingsDataProvider
{
    /// <summary>
    /// The key holds the wanted stage, the building's level and its base name, but not the stage
    /// that the building is at now. Calls from different stages of one building therefore share an
    /// entry.
    /// </summary>
    private readonly Dictionary<(int Stage, int Chapter, string BaseName), ICityEntityConfig> evolveBuildingConfigCache = [];

    public IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName) => model.GetConfiguration(baseName);

    public ICityEntityConfig? GetCityEntityAtEvolveStage(ICityEntityConfig config, int stage)
    {
        var key = (stage, config.Level, config.BaseEntityName);
        if (evolveBuildingConfigCache.TryGetValue(key, out var known))
            return known;
        // An unknown building is recorded as an error, but an unknown stage quietly gives null,
        // which callers use to find the end of the stages. Neither result is cached.
        if (GetConfiguration(config.BaseEntityName) is not { } configuration)
        {
            ErrorTracking.RecordException("EvolveConfigNotFound", $"Could not find config for basename: {config.BaseEntityName}");
            return null;
        }

        return configuration.Stages.TryGetValue(stage, out var changes)
            ? evolveBuildingConfigCache[key] = manipulations.Value.ManipulateConfig(config, GetManipulationEntry(stage, changes))
            : null;
    }

    /// <summary>
    /// With a maximum of 5, this is true at stage 5. A building without a configuration gives
    /// false, because null equals no number.
    /// </summary>
    public bool IsEvolvingBuildingAtMaxStage(ICityEntityConfig config) =>
        GetConfiguration(config.BaseEntityName)?.MaxStage == config.EvolveStage;

    public bool IsEvolvingBuilding(ICityEntityConfig? config) =>
        config is not null && GetConfiguration(config.BaseEntityName) is not null;

    /// <summary>
    /// Compares the item with the first cost of each configuration, ignoring case. A configuration
    /// without costs does not match.
    /// </summary>
    public List<string> GetCityEntityConfigIDsForEvoItem(string evoItemId) =>
    [
        .. from configuration in model.GetConfigurations()
           where string.Equals(
               configuration.Costs.FirstOrDefault()?.Type.GetName(), evoItemId, StringComparison.OrdinalIgnoreCase)
           select configuration.BaseName,
    ];

    public override void Invalidate() => evolveBuildingConfigCache.Clear();

    /// <summary>
    /// Lists the changes to products, then to provisions, then the stage number. The last one sets
    /// the stage of the resulting configuration, on which comparisons with the reached and the
    /// maximum stage depend.
    /// </summary>
    private ValueManipulationEntry GetManipulationEntry(int stage, IEvolvingBuildingStage changes)
    {
        var multiply = actions.GetPropertyAction("multiply");
        var replace = actions.GetPropertyAction("override");
        return new ValueManipulationEntry(
            ValueManipulationEntryType.ENTITY_CONFIG, "goods",
            [
                .. changes.Products.Select(AbstractValueManipulationProperty (product) =>
                {
                    // A Value of 0 with a Factor of 1.5 multiplies the amount by 1.5, while a
                    // Value of 20 sets it to 20. With a GoodId, the resource type changes as well.
                    var (value, action) = product.Value < 1 ? (product.Factor, multiply) : (product.Value, replace);

                    // `Index` counts from 0, but option ids count from 1.
                    return string.IsNullOrEmpty(product.GoodId)
                        ? new ProductsRevenueValueManipulationProperty(value, action, product.Index + 1)
                        : new ProductsRevenueTypeManipulationProperty(
                            ResourceType.GetResourceTypeForString(product.GoodId), value, action, product.Index + 1);
                }),
                .. changes.Provisions.Select(provision => new ProvisionsManipulationProperty(
                    ResourceType.GetResourceTypeForString(provision.Name), provision.Value, multiply)),
                new EvolveStageManipulationProperty(stage, replace),
            ]);
    }
}
