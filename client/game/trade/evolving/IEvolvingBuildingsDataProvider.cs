namespace Tessary.Client.Game.Trade.Evolving;

[Unbuilt]
public interface IEvolvingBuildingsDataProvider
{
    bool IsEvolvingBuilding(ICityEntityConfig? config);

    bool IsEvolvingBuildingAtMaxStage(ICityEntityConfig config);

    ICityEntityConfig? GetCityEntityAtEvolveStage(ICityEntityConfig config, int stage);

    IEvolvingBuildingStageConfiguration? GetConfiguration(string baseName);

    /// <summary>The base names of the buildings that the item brings to their next stage.</summary>
    IReadOnlyList<string> GetCityEntityConfigIDsForEvoItem(string itemId);
}
