/*
 * Stores one configuration for each resource type. Static data rows come in through
 * UpdateResourceConfigurations, which fires the update signal, and ResourceConfigurationController
 * later overrides the names of event currencies. Readers get the stored objects themselves, so a
 * changed name shows up in references they already hold.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources;

public interface IResourceConfigurationModel
{
    IResourceConfiguration? GetResourceConfiguration(ResourceType type);

    /// <summary>
    /// Returns a new list on each call, in the order in which the types were first added.
    /// </summary>
    List<IResourceConfiguration> GetAllResourceConfigurations();
}

public interface IResourceConfigurationModelSetters
{
    /// <summary>Adds configurations. A new configuration replaces an earlier one of the same resource type.</summary>
    void UpdateResourceConfigurations(List<GoodConfigurationVO> records);

    /// <summary>Does nothing if the resource type has no configuration.</summary>
    void UpdateResourceName(ResourceType type, string name);
}

public sealed class ResourceConfigurationModel(ResourceConfigurationsUpdatedSignal.Trigger updated)
    : InvalidatableModel, IResourceConfigurationModel, IResourceConfigurationModelSetters
{
    /// <summary>
    /// Replacing the value of an existing type keeps its position.
    /// </summary>
    private readonly OrderedDictionary<ResourceType, IResourceConfiguration> allConfigurations = [];

    public IResourceConfiguration? GetResourceConfiguration(ResourceType type) => allConfigurations.GetValueOrDefault(type);

    public List<IResourceConfiguration> GetAllResourceConfigurations() => [.. allConfigurations.Values];

    public void UpdateResourceConfigurations(List<GoodConfigurationVO> records)
    {
        foreach (var configuration in records.Select(record => new ResourceConfiguration(record)))
            allConfigurations[configuration.ResourceType] = configuration;
        // Fires once, after the last row is stored, so listeners see the complete update.
        updated.Fire();
    }

    /// <summary>
    /// Changes the stored object and fires no signal. Loading the type's row again creates a new
    /// object with the name from the record, which drops this one.
    /// </summary>
    public void UpdateResourceName(ResourceType type, string name) => GetResourceConfiguration(type)?.SetName(name);

    public override void Invalidate() => allConfigurations.Clear();
}
