using Tessary.Api.Records;

namespace Tessary.Client.Game.WorldMap.Scouting;

/// <summary>A scout on its way.</summary>
public interface IScoutData
{
    /// <summary>An item was spent on it, and the server has yet to say how much time is left.</summary>
    bool IsOutdated { get; set; }

    OffsetCoordinate CellPosition { get; }

    /// <summary>What the server asks for finishing it at once.</summary>
    int InstantCost { get; }

    /// <summary>Seconds.</summary>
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
