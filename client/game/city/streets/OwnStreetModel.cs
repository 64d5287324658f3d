using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>The streets of the player's own city, without streets that the player is only planning.</summary>
public interface IOwnStreetsModel : IStreetPlacementModel;

public interface IOwnStreetsModelSetter : IStreetPlacementModelSetter
{
    /// <summary>A moved street may temporarily cover another one.</summary>
    void MoveStreet(ICityEntity entity);

    /// <summary>Adds the street or, if its position has just changed, moves it.</summary>
    void UpdateStreet(ICityEntity entity);
}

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
        var from = entity.PreviousPosition;
        var to = entity.Position;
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
