namespace Tessary.Client.Game.Research;

public interface IResearchTechnologiesConfigModelSetters
{
    /// <summary>Of two with one id, the later is found by it.</summary>
    void SetResearchTechnologies(IEnumerable<ITechTreeTechnologyConfig> technologies);
}
