namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventConfig(
    IReadOnlyList<ChallengeEventMilestone> Milestones,
    IReadOnlyList<ChallengeEventSlot> Slots,
    IReadOnlyList<ChallengeEventSlotType> Types,
    string Id,
    string Name);
