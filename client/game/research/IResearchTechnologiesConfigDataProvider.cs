namespace Tessary.Client.Game.Research;

public interface IResearchTechnologiesConfigDataProvider
{
    ITechTreeTechnologyConfig? GetResearchTechnologyConfigById(string id);
}
