/*
 * Answers questions about the player's squads for the UI, without giving it access to the model's
 * setters. It keeps no state, so each call reads the current army.
 */
namespace Tessary.Client.Game.Army;

public interface IArmyModelDataProvider
{
    /// <summary>The buildings that train the units in the player's squads, in display order.</summary>
    List<IUnitOrigin> GetOriginIdsFromAvailableUnits();

    IEnumerable<ISquad> GetSquadIterator();
    List<ISquad> GetSquadsForOrigin(string originId);
    bool IsResearched(IUnitConfig unitConfig);
}

public sealed class ArmyModelDataProvider(IArmyModelGetters army, IUnitConfigDataProvider units) : IArmyModelDataProvider
{
    /// <summary>
    /// Several squads can share a building, so duplicates are removed. Squads whose origin is not
    /// known are left out.
    /// </summary>
    public List<IUnitOrigin> GetOriginIdsFromAvailableUnits() =>
    [
        .. army.SquadIterator.Select(squad => units.GetUnitOrigin(squad.UnitConfig.Origin))
            .OfType<IUnitOrigin>().Distinct().OrderBy(origin => origin.OrderIndex),
    ];

    public IEnumerable<ISquad> GetSquadIterator() => army.SquadIterator;

    /// <summary>
    /// Filters the squads directly, so it does not depend on the model's map of top units.
    /// </summary>
    public List<ISquad> GetSquadsForOrigin(string originId) =>
        [.. army.SquadIterator.Where(squad => squad.UnitConfig.Origin == originId)];

    public bool IsResearched(IUnitConfig unitConfig) => army.IsUnitAvailable(unitConfig);
}
