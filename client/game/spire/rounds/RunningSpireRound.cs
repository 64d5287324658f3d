using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Rounds;

/// <param name="PointId">0 if the player has not completed any point on this level yet.</param>
public sealed record SpireLastCompletedPoint(int PointId, int Level);

public sealed record RunningSpireRound(RunningSpireRoundVO Vo) : SpireRound(SpireRoundType.Running, Vo)
{
    public SpireLastCompletedPoint LastCompletedPointId { get; } =
        new(Vo.lastCompletedPoint?.pointId ?? 0, Vo.lastCompletedPoint?.level ?? 1);

    public RemainingTime RemainingTime { get; } = RemainingTime.CreateRemainingTimeFor(Vo.remainingTime);
}
