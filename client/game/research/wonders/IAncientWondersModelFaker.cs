/*
 * Declares adding points to a given research phase of a named entity.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IAncientWondersModelFaker
{
    void FakeAddKpToResearchPhase(IResearchPhase phase, int kpAmount, string entityBaseName);
}
