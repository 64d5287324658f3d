using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>A scout on its way.</summary>
public interface IScoutData
{
    /// <summary>Whether an item has shortened the trip, and the server has not sent the new time yet.</summary>
    bool IsOutdated { get; set; }

    OffsetCoordinate CellPosition { get; }

    /// <summary>The price for ending the trip immediately, in diamonds.</summary>
    int InstantCost { get; }

    /// <summary>The duration of the whole trip, in seconds.</summary>
    int TotalTime { get; }

    RemainingTime RemainingTime { get; }

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }
}

public sealed class ScoutData : IScoutData
{
    public ScoutData(ScoutVO vo) => UpdateWithVO(vo);

    public bool IsOutdated { get; set; }

    public OffsetCoordinate CellPosition { get; private set; }

    public int InstantCost { get; private set; }

    public int TotalTime { get; private set; }

    public RemainingTime RemainingTime { get; private set; } = RemainingTime.ZERO;

    public float Progress => TotalTime > 0 ? 1 - (float)RemainingTime.GetRemainingWholeSeconds() / TotalTime : 1;

    public void UpdateWithVO(ScoutVO vo)
    {
        IsOutdated = false;
        InstantCost = vo.instant_costs;
        TotalTime = vo.total_time;
        RemainingTime = RemainingTime.CreateRemainingTimeFor(vo.time_left);
        ErrorTracking.Log($"Received ScoutVO with time left: `{vo.time_left}`");
        CellPosition = new OffsetCoordinate(vo.destination.r, vo.destination.q);
    }
}
