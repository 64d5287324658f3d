using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Streets;

/// <summary>The streets that the player is drawing and has not confirmed yet.</summary>
public interface IScheduledStreetsModel : IStreetPlacementModel
{
    /// <summary>The cell of the street that was drawn last, or an unset position.</summary>
    GridPosition GetCurrentScheduledStreetPosition();

    /// <summary>The cell of the street that was drawn second to last, or an unset position.</summary>
    GridPosition GetPreviousScheduledStreetPosition();
}

public interface IScheduledStreetsModelSetter
{
    void ScheduledStreet(ICityEntity entity);

    void RevertLastStreet();

    void RevertAllStreets();
}

public sealed class ScheduledStreetsModel(
    IConnectionStrategyConfigDataProvider strategies,
    ScheduledStreetsChangedSignal.Trigger changed,
    ScheduledStreetAddedSignal.Trigger added,
    ScheduledStreetRemovedSignal.Trigger removed)
    : StreetPlacementModel(strategies), IScheduledStreetsModel, IScheduledStreetsModelSetter
{
    private readonly List<ICityEntity> scheduledStreets = [];

    public GridPosition GetCurrentScheduledStreetPosition() =>
        scheduledStreets is [.., var last] ? last.Position : GridPosition.UnsetPosition;

    public GridPosition GetPreviousScheduledStreetPosition() =>
        scheduledStreets is [.., var previous, _] ? previous.Position : GridPosition.UnsetPosition;

    public void ScheduledStreet(ICityEntity entity)
    {
        scheduledStreets.Add(entity);
        AddStreet(entity);
        added.Fire(entity);
    }

    public void RevertLastStreet()
    {
        if (scheduledStreets is not [.., var last])
            return;
        scheduledStreets.RemoveAt(scheduledStreets.Count - 1);
        RemoveStreet(last);
        removed.Fire(last);
    }

    public void RevertAllStreets()
    {
        RemoveAllStreets();
        foreach (var street in scheduledStreets.ToArray())
            removed.Fire(street);
        scheduledStreets.Clear();
    }

    public override void Invalidate()
    {
        base.Invalidate();
        scheduledStreets.Clear();
    }

    protected override void FireUpdateTrigger(List<ICityEntity> entities) => changed.Fire(entities);
}
