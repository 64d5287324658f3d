/*
 * Describes one kind of slot; the overview uses Title as headline.
 */
namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventSlotType(string Id, string Title, string Icon);
