namespace Tessary.Client.Game.Research;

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
