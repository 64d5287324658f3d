/*
 * Reads progress and remaining time from the server's record once, when the round is created.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

public sealed record RunningSpireRound(RunningSpireRoundVO Vo) : SpireRound(SpireRoundType.Running, Vo)
{
    /// <summary>
    /// Without a completed point this becomes point 0 on level 1.
    /// </summary>
    public SpireLastCompletedPoint LastCompletedPointId { get; } =
        new(Vo.lastCompletedPoint?.pointId ?? 0, Vo.lastCompletedPoint?.level ?? 1);

    public RemainingTime RemainingTime { get; } = RemainingTime.CreateRemainingTimeFor(Vo.remainingTime);
}
