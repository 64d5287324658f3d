using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>Watches the countdowns of provinces, and notifies the map when a countdown ends.</summary>
public sealed class ProvinceTimeTracker(IWorldMapModelManipulator worldMapModelManipulator, IWorldMapDataProvider worldMap)
{
    private readonly OrderedDictionary<OffsetCoordinate, ITrackingProvince> trackingProvinces = [];
    private DelayedCall? secondsTimer;

    public void TrackProvinces(IEnumerable<IWorldMapProvince> provinces)
    {
        foreach (var province in provinces)
            TrackProvince(province);
    }

    /// <summary>Starts watching the countdown of a province, or stops watching if the countdown has ended.</summary>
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
