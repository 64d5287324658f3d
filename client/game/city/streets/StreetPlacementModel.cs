using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>A piece of street on its cell.</summary>
public interface IStreetGridData
{
    /// <summary>Where the entity stood when this was made.</summary>
    GridPosition Position { get; }

    ICityEntity Entity { get; }

    /// <summary>Only streets of one strategy join each other.</summary>
    string ConnectionStrategyID { get; }
}

public sealed record StreetGridData(GridPosition Position, ICityEntity Entity, string ConnectionStrategyID) : IStreetGridData;

/// <summary>Streets by cell, at most one on each.</summary>
public interface IStreetPlacementModel
{
    IStreetGridData? GetStreetAtPosition(GridPosition position);

    /// <summary>A new list.</summary>
    List<IStreetGridData> GetAllStreets();

    int GetStreetCount();
}

public interface IStreetPlacementModelSetter
{
    /// <summary>Replaces whatever street is on the entity's cell.</summary>
    void AddStreet(ICityEntity entity);

    /// <summary>Clears the entity's cell.</summary>
    void RemoveStreet(ICityEntity entity);
}

/// <summary>
/// Whenever a cell changes, announces the streets on it and beside it, since their sprites depend on each other.
/// </summary>
public abstract class StreetPlacementModel(IConnectionStrategyConfigDataProvider strategies)
    : InvalidatableModel, IStreetPlacementModel, IStreetPlacementModelSetter
{
    private readonly OrderedDictionary<GridPosition, IStreetGridData> mapPositions = [];

    public IStreetGridData? GetStreetAtPosition(GridPosition position) => mapPositions.GetValueOrDefault(position);

    public List<IStreetGridData> GetAllStreets() => [.. mapPositions.Values];

    public int GetStreetCount() => mapPositions.Count;

    public void AddStreet(ICityEntity entity)
    {
        var strategy = strategies.GetStrategyIdByStreetConfigId(entity.ConfigId);
        mapPositions[entity.Position] = new StreetGridData(entity.Position, entity, strategy);
        NotifyAffectedPosition(entity.Position);
    }

    public void RemoveStreet(ICityEntity entity) => RemoveStreet(entity.Position);

    public void RemoveStreet(GridPosition position)
    {
        if (mapPositions.Remove(position))
            NotifyAffectedPosition(position);
    }

    public void RemoveAllStreets()
    {
        var streets = mapPositions.Values.Select(street => street.Entity).ToList();
        mapPositions.Clear();
        FireUpdateTrigger(streets);
    }

    public override void Invalidate() => mapPositions.Clear();

    protected abstract void FireUpdateTrigger(List<ICityEntity> entities);

    private void NotifyAffectedPosition(GridPosition position)
    {
        var affected = position.GetNeighbours().Prepend(position)
            .Select(cell => GetStreetAtPosition(cell)?.Entity).OfType<ICityEntity>().ToList();
        if (affected.Count > 0)
            FireUpdateTrigger(affected);
    }
}
