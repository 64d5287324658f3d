using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>A street on one cell of the map.</summary>
public interface IStreetGridData
{
    /// <summary>The cell of the street when this object was created.</summary>
    GridPosition Position { get; }

    ICityEntity Entity { get; }

    /// <summary>Two neighbouring streets connect only if they have the same strategy.</summary>
    string ConnectionStrategyID { get; }
}

public sealed record StreetGridData(GridPosition Position, ICityEntity Entity, string ConnectionStrategyID) : IStreetGridData;

/// <summary>Holds streets by their cells. There is at most one street on each cell.</summary>
public interface IStreetPlacementModel
{
    IStreetGridData? GetStreetAtPosition(GridPosition position);

    /// <summary>Returns a new list, which the caller may change.</summary>
    List<IStreetGridData> GetAllStreets();

    int GetStreetCount();
}

public interface IStreetPlacementModelSetter
{
    /// <summary>Adds a street. If there is another street on its cell, the new street replaces it.</summary>
    void AddStreet(ICityEntity entity);

    /// <summary>Removes the street on the entity's cell.</summary>
    void RemoveStreet(ICityEntity entity);
}

/// <summary>Holds the streets of a city.</summary>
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
