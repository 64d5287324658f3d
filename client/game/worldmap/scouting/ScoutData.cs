using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.WorldMap.Scouting;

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
        (InstantCost, TotalTime) = (vo.instant_costs, vo.total_time);
        RemainingTime = RemainingTime.CreateRemainingTimeFor(vo.time_left);
        ErrorTracking.Log($"Received ScoutVO with time left: `{vo.time_left}`");
        CellPosition = new OffsetCoordinate(vo.destination.r, vo.destination.q);
    }
}
