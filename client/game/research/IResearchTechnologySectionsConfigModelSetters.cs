namespace Tessary.Client.Game.Research;

public interface IResearchTechnologySectionsConfigModelSetters
{
    /// <summary>Of two with one index, the later counts.</summary>
    void SetResearchTechnologySections(IEnumerable<ITechTreeTechnologySectionConfig> sections);
}
