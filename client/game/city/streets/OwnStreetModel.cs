namespace Tessary.Client.Game.City.Streets;

public sealed class OwnStreetModel(IConnectionStrategyConfigDataProvider strategies, OwnStreetsChangedSignal.Trigger changed)
    : StreetPlacementModel(strategies), IOwnStreetsModel, IOwnStreetsModelSetter
{
    private readonly Dictionary<GridPosition, ICityEntity> temporarilyRemovedStreets = [];

    public void UpdateStreet(ICityEntity entity)
    {
        if (entity.PreviousPosition == entity.Position)
            AddStreet(entity);
        else
            MoveStreet(entity);
    }

    public void MoveStreet(ICityEntity entity)
    {
        var (from, to) = (entity.PreviousPosition, entity.Position);
        if (from == to)
            return;
        if (GetStreetAtPosition(to)?.Entity is { } covered && covered != entity)
        {
            temporarilyRemovedStreets[to] = covered;
            RemoveStreet(to);
        }

        if (GetStreetAtPosition(from)?.Entity == entity)
            RemoveStreet(from);
        AddStreet(entity);
        if (temporarilyRemovedStreets.Remove(from, out var uncovered))
            AddStreet(uncovered);
    }

    public override void Invalidate()
    {
        base.Invalidate();
        temporarilyRemovedStreets.Clear();
    }

    protected override void FireUpdateTrigger(List<ICityEntity> entities) => changed.Fire(entities);
}
