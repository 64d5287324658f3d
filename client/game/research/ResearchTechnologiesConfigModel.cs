namespace Tessary.Client.Game.Research;

public interface IResearchTechnologiesConfigDataProvider
{
    ITechTreeTechnologyConfig? GetResearchTechnologyConfigById(string? id);

    /// <summary>Those of all races, in the order of the server's table.</summary>
    IReadOnlyList<ITechTreeTechnologyConfig> GetAllTechnologiesConfigs();
}

public interface IResearchTechnologiesConfigModelSetters
{
    /// <summary>Of two with one id, the later is found by it.</summary>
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
