namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventSlot(
    string[]? BaseNames, ChallengeEventSlotTypeId TypeId, string SubType, int Medals, int Position, string Title, string? Icon);
