/*
 * Holds the configurations of evolving buildings, with one interface for reading and one for
 * filling. Until SetConfigurations runs, and again after Invalidate, lookups find nothing.
 */
namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingsGetter
{
    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);

    List<IEvolvingBuildingStageConfiguration> GetConfigurations();
}

public interface IEvolvingBuildingsSetter
{
    void SetConfigurations(List<IEvolvingBuildingStageConfiguration> configurations);
}

public sealed class EvolvingBuildingsModel : InvalidatableModel, IEvolvingBuildingsSetter, IEvolvingBuildingsGetter
{
    private List<IEvolvingBuildingStageConfiguration> configurations = [];

    /// <summary>
    /// Returns the first match, and upper and lower case must agree.
    /// </summary>
    public IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName) =>
        configurations.Find(configuration => configuration.BaseName == baseName);

    /// <summary>
    /// Hands out the stored list itself, not a copy.
    /// </summary>
    public List<IEvolvingBuildingStageConfiguration> GetConfigurations() => configurations;

    public void SetConfigurations(List<IEvolvingBuildingStageConfiguration> configurations) =>
        this.configurations = configurations;

    /// <summary>
    /// Assigns a new list instead of clearing the old one, so a list that was handed out earlier
    /// keeps its entries.
    /// </summary>
    public override void Invalidate() => configurations = [];
}
