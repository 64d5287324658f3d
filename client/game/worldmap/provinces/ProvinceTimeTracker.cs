using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>Says when the countdown of a province on the map has run out.</summary>
public sealed class ProvinceTimeTracker(IWorldMapModelManipulator worldMapModelManipulator, IWorldMapDataProvider worldMap)
{
    private readonly OrderedDictionary<OffsetCoordinate, ITrackingProvince> trackingProvinces = [];
    private DelayedCall? secondsTimer;

    public void TrackProvinces(IEnumerable<IWorldMapProvince> provinces)
    {
        foreach (var province in provinces)
            TrackProvince(province);
    }

    /// <summary>A province without countdown is ignored, and one whose time is over no longer tracked.</summary>
    public void TrackProvince(IWorldMapProvince province)
    {
        if (province is not ITrackingProvince tracking)
            return;
        trackingProvinces.Remove(province.CellPosition);
        if (tracking.RemainingTime.GetRemainingWholeSeconds() == 0)
            return;
        trackingProvinces.Add(province.CellPosition, tracking);
        secondsTimer ??= GameClock.OneSecondCall(OnTick);
    }

    public void Invalidate()
    {
        trackingProvinces.Clear();
        RemoveTimer();
    }

    private void OnTick()
    {
        foreach (var province in trackingProvinces.Values.ToArray())
        {
            var isOnMap = worldMap.GetProvinceAt(province.CellPosition) == province;
            if (isOnMap && province.RemainingTime.GetRemainingWholeSeconds() > 0)
                continue;
            if (isOnMap)
                worldMapModelManipulator.NotifyProvinceExpired(province);
            if (trackingProvinces.GetValueOrDefault(province.CellPosition) == province)
                trackingProvinces.Remove(province.CellPosition);
        }

        if (trackingProvinces.Count == 0)
            RemoveTimer();
    }

    private void RemoveTimer()
    {
        GameClock.RemoveDelayedCall(secondsTimer);
        secondsTimer = null;
    }
}
