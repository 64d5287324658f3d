namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntityConfigResearchModelSetters
{
    void AddResearchEntry(string configId, bool isResearched);
}
