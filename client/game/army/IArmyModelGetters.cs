namespace Tessary.Client.Game.Army;

public interface IArmyModelGetters
{
    IEnumerable<ISquad> SquadIterator { get; }

    /// <summary>In units of weight.</summary>
    int MaxSquadSize { get; }

    /// <summary>Whether it has been researched.</summary>
    bool IsUnitAvailable(IUnitConfig unitConfig);

    /// <summary>The highest researched level, or else the first.</summary>
    IUnitConfig? GetTopUnitConfigByBaseType(string? baseType);

    /// <summary>In the order of the units' table.</summary>
    List<ISquad> GetSquadsByOrigin(string originId);

    bool HasAvailableUnits();
}
