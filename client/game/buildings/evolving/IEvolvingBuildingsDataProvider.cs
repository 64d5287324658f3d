namespace Tessary.Client.Game.Buildings.Evolving;

public interface IEvolvingBuildingsDataProvider
{
    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);

    /// <summary>The building as that stage makes it, always the same object; none if there is no such stage.</summary>
    ICityEntityConfig? GetCityEntityAtEvolveStage(ICityEntityConfig config, int stage);

    bool IsEvolvingBuildingAtMaxStage(ICityEntityConfig config);

    bool IsEvolvingBuilding(ICityEntityConfig? config);

    /// <summary>The base names of the buildings that the item evolves.</summary>
    List<string> GetCityEntityConfigIDsForEvoItem(string evoItemId);
}
