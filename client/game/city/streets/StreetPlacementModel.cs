namespace Tessary.Client.Game.City.Streets;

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
