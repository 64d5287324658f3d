/*
 * Declares the write operations on the encounters model: the current province, which may be null,
 * the encounters and their configurations, the spire's encounter and healing costs by unit ID.
 */
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelSetters
{
    void SetCurrentProvince(IGoodProvince? province);

    /// <summary>Empties the list of encounters, and nothing else.</summary>
    void Reset();

    void AddEncounterConfig(EncounterConfig config);

    void AddEncounter(AbstractEncounter encounter);

    void SetSpireEncounter(ISpireEncounter encounter);

    void UpdateHealingCosts(string unitId, int cost);
}
