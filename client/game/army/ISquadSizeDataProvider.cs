using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Army;

/// <summary>Without an encounter, the army's own squad size holds.</summary>
public interface ISquadSizeDataProvider
{
    int GetSquadMaxUnits(IUnitConfig unitConfig, IEncounter? encounter);
    int GetRegularSquadMaxUnits(IUnitConfig unitConfig);

    /// <summary>In units of weight.</summary>
    int GetMaxSquadSize(IEncounter? encounter);

    /// <summary>How many squads these units fill, to one decimal.</summary>
    double CalculateNumberOfSquads(ISquad squad, IEncounter? encounter);
}
