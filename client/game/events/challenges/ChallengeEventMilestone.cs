/*
 * Pairs the medals that a milestone needs with its reward, if any.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventMilestone(int EffortNeeded, IReward? Reward);
