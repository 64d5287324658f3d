namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>For changing phases ahead of the server's answer.</summary>
public interface IAncientWondersModelFaker
{
    void AddPhase(string entityBaseName, IPhase? phase);

    void FakeAddKpToResearchPhase(IResearchPhase phase, int kpAmount, string entityBaseName);
}
