namespace Tessary.Client.Game.Trade.Evolving;

[Unbuilt]
public interface IEvolvingBuildingsDataProvider
{
    bool IsEvolvingBuilding(ICityEntityConfig? config);

    bool IsEvolvingBuildingAtMaxStage(ICityEntityConfig config);

    ICityEntityConfig? GetCityEntityAtEvolveStage(ICityEntityConfig config, int stage);

    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);
}
