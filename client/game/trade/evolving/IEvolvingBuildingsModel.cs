namespace Tessary.Client.Game.Trade.Evolving;

public interface IEvolvingBuildingsGetter
{
    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);

    List<IEvolvingBuildingStageConfiguration> GetConfigurations();
}

public interface IEvolvingBuildingsSetter
{
    void SetConfigurations(List<IEvolvingBuildingStageConfiguration> configurations);
}
