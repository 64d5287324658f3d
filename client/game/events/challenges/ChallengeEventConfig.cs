/*
 * Holds the settings of one challenge: milestones in order of rising effort, the slots that earn
 * medals, and the id that must match the running event.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventMilestone(int EffortNeeded, IReward? Reward);

public sealed record ChallengeEventConfig(
    IReadOnlyList<ChallengeEventMilestone> Milestones,
    IReadOnlyList<ChallengeEventSlot> Slots,
    IReadOnlyList<ChallengeEventSlotType> Types,
    string Id,
    string Name);
