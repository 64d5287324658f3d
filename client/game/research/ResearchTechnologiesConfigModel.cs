namespace Tessary.Client.Game.Research;

public interface IResearchTechnologiesConfigDataProvider
{
    ITechTreeTechnologyConfig? GetResearchTechnologyConfigById(string? id);

    /// <summary>The technologies of all races, in the order of the server's table.</summary>
    IReadOnlyList<ITechTreeTechnologyConfig> GetAllTechnologiesConfigs();
}

public interface IResearchTechnologiesConfigModelSetters
{
    /// <summary>Replaces all technologies. If several have the same id, a search for the id finds the last one.</summary>
    void SetResearchTechnologies(IEnumerable<ITechTreeTechnologyConfig> technologies);
}

public sealed class ResearchTechnologiesConfigModel
    : InvalidatableModel, IResearchTechnologiesConfigDataProvider, IResearchTechnologiesConfigModelSetters
{
    private readonly List<ITechTreeTechnologyConfig> technologies = [];
    private readonly Dictionary<string, ITechTreeTechnologyConfig> technologiesById = [];

    public ITechTreeTechnologyConfig? GetResearchTechnologyConfigById(string? id) =>
        id is null ? null : technologiesById.GetValueOrDefault(id);

    public IReadOnlyList<ITechTreeTechnologyConfig> GetAllTechnologiesConfigs() => technologies;

    public void SetResearchTechnologies(IEnumerable<ITechTreeTechnologyConfig> configs)
    {
        Invalidate();
        technologies.AddRange(configs);
        foreach (var technology in technologies)
            technologiesById[technology.Id] = technology;
    }

    public override void Invalidate()
    {
        technologies.Clear();
        technologiesById.Clear();
    }
}
