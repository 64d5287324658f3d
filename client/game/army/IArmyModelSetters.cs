using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Army;

public interface IArmyModelSetters
{
    void AddUnitsSquad(ISquad squad);
    void InitializeArmyDetails(ArmyDetailsVO armyDetails);
    void IncreaseMaxSquadSizeBy(int value);
    void ClearSquads();
    void AddToAvailableUnitTypes(IUnitConfig unitConfig);

    /// <summary>The new type takes the old one's units and its place.</summary>
    void UpgradeUnitConfig(IUnitConfig currentUnitConfig, IUnitConfig newUnitConfig);

    void SetAvailableUnitTypes(IEnumerable<IUnitConfig> availableUnits);

    /// <summary>The model takes the map over.</summary>
    void SetTopUnitsInUpgradeChain(OrderedDictionary<string, IUnitConfig> configMap);

    /// <param name="squad">Its number of units is 0 or less.</param>
    void SubtractDefeatedUnits(ISquad squad);
}
