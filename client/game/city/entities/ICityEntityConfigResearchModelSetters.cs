/*
 * Takes the research state of one configuration per call, identified by its id.
 */
namespace Tessary.Client.Game.City.Entities;

public interface ICityEntityConfigResearchModelSetters
{
    void AddResearchEntry(string configId, bool isResearched);
}
