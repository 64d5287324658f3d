/*
 * Splits access to the stage configurations into reading and writing, so the reading interface
 * offers no way to replace them.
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
