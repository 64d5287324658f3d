namespace Tessary.Client.Game.Research;

public interface IResearchTechnologiesConfigDataProvider
{
    ITechTreeTechnologyConfig? GetResearchTechnologyConfigById(string? id);

    /// <summary>Those of all races, in the order of the server's table.</summary>
    IReadOnlyList<ITechTreeTechnologyConfig> GetAllTechnologiesConfigs();
}
