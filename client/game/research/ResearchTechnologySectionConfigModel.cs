namespace Tessary.Client.Game.Research;

public interface IResearchTechnologySectionConfigsModel
{
    ITechTreeTechnologySectionConfig? GetResearchTechnologySectionConfigByIndex(int index);
}

public interface IResearchTechnologySectionsConfigModelSetters
{
    /// <summary>
    /// Replaces all sections, which are the chapters of the research tree. If several sections have the same index, the last one
    /// is kept.
    /// </summary>
    void SetResearchTechnologySections(IEnumerable<ITechTreeTechnologySectionConfig> sections);
}

public sealed class ResearchTechnologySectionConfigModel
    : InvalidatableModel, IResearchTechnologySectionConfigsModel, IResearchTechnologySectionsConfigModelSetters
{
    private readonly Dictionary<int, ITechTreeTechnologySectionConfig> sectionsByIndex = [];

    public ITechTreeTechnologySectionConfig? GetResearchTechnologySectionConfigByIndex(int index) =>
        sectionsByIndex.GetValueOrDefault(index);

    public void SetResearchTechnologySections(IEnumerable<ITechTreeTechnologySectionConfig> sections)
    {
        sectionsByIndex.Clear();
        foreach (var section in sections)
            sectionsByIndex[section.Index] = section;
    }

    public override void Invalidate() => sectionsByIndex.Clear();
}
