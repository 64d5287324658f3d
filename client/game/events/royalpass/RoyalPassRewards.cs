using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <param name="Delta">The payback from the step before to this one.</param>
/// <param name="IsIterable">It comes again once all prizes are won.</param>
public sealed record RoyalPassReward(int Delta, IReward Reward, bool IsIterable);

/// <summary>The prizes of an event, in the order of their tracks.</summary>
public sealed record RoyalPassEventRewards(
    string EventId, IReadOnlyList<RoyalPassReward> RoyalPrizes, IReadOnlyList<RoyalPassReward> GrandPrizes);

/// <param name="RequiredPayback">In all, from the start of the event.</param>
public sealed record RoyalPrizeStep(IReward Reward, int RequiredPayback, int PaybackDeltaToPrevious);

/// <param name="IsReached">Prizes are claimed one after the other, so more may be reached than can be claimed just now.</param>
public sealed record RoyalPassPrizeStepSet(
    RoyalPrizeStep RoyalPrize, RoyalPrizeStepState RoyalPrizeState, RoyalPrizeStep GrandPrize,
    RoyalPrizeStepState GrandPrizeState, bool IsReached);

public enum RoyalPrizeStepState
{
    /// <summary>Only players who have bought the pass can claim the prize.</summary>
    Locked,
    NotClaimable,
    Claimable,
    Claimed,
}
