/*
 * Adds state changes to an encounter; callers announce them by signal themselves.
 */
namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncounterSetter : IEncounter
{
    void SetPremiumCost(int cost);

    void SetIsWaitingForResponse(bool isWaiting);

    void Solve();
}
