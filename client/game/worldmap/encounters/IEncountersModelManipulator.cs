using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

/// <summary>The way by which controllers change the encounters; it tells of every change. Positions are those in the list.</summary>
public interface IEncountersModelManipulator
{
    void AddEncountersConfigs(List<EncounterConfigVO> vos);

    void SetCurrentProvince(IGoodProvince province);

    void ClearCurrentProvince();

    /// <summary>Does nothing if another province's encounters are loaded, and tells nobody.</summary>
    void SolveEncounter(OffsetCoordinate cellPosition, int encounterPosition);

    void SetEncounterIsWaitingForResponse(IEncounter? encounter, bool isWaiting);

    /// <summary>Does nothing if another province's encounters are loaded.</summary>
    void SetEncounterIsWaitingForResponse(OffsetCoordinate cellPosition, int encounterPosition, bool isWaiting);

    void SetProvinceEncounters(ProvinceEncountersVO vo, OffsetCoordinate cellPosition);

    void SetSpireEncounterData(SpireEncounterVO vo);

    /// <summary>Counts the visited province's solved encounters anew, and takes over the prices that have changed.</summary>
    void UpdateEncounterPremiumCost(UnlockEncounterResult result);

    void UpdateHealingCost(UnitPremiumCostVO cost);
}
