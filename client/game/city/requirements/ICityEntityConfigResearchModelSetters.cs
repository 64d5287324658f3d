/*
 * Records research results one configuration id at a time.
 */
namespace Tessary.Client.Game.City.Requirements;

public interface ICityEntityConfigResearchModelSetters
{
    void AddResearchEntry(string configId, bool isResearched);
}
