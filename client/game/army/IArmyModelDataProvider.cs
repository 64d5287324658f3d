namespace Tessary.Client.Game.Army;

public interface IArmyModelDataProvider
{
    /// <summary>The buildings of whose units the player has squads, in display order.</summary>
    List<IUnitOrigin> GetOriginIdsFromAvailableUnits();

    IEnumerable<ISquad> GetSquadIterator();
    List<ISquad> GetSquadsForOrigin(string originId);
    bool IsResearched(IUnitConfig unitConfig);
}
