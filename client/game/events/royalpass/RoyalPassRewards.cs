using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <param name="Delta">The payback (progress points) that the player needs after winning the previous prize.</param>
/// <param name="IsIterable">Whether players can win the prize repeatedly.</param>
public sealed record RoyalPassReward(int Delta, IReward Reward, bool IsIterable);

/// <summary>The royal and the grand prizes of an event, each in the order in which players win them.</summary>
public sealed record RoyalPassEventRewards(
    string EventId, IReadOnlyList<RoyalPassReward> RoyalPrizes, IReadOnlyList<RoyalPassReward> GrandPrizes);

/// <param name="RequiredPayback">The payback (progress points) that the player must have collected since the event began.</param>
public sealed record RoyalPrizeStep(IReward Reward, int RequiredPayback, int PaybackDeltaToPrevious);

/// <param name="IsReached">Whether the player has enough points for both prizes, even if they cannot be claimed yet.</param>
public sealed record RoyalPassPrizeStepSet(
    RoyalPrizeStep RoyalPrize, RoyalPrizeStepState RoyalPrizeState, RoyalPrizeStep GrandPrize,
    RoyalPrizeStepState GrandPrizeState, bool IsReached);

public enum RoyalPrizeStepState
{
    /// <summary>The player has not bought the pass, which is required for this prize.</summary>
    Locked,
    NotClaimable,
    Claimable,
    Claimed,
}
