/*
 * Tells product slots from spell slots; Unknown marks unrecognised type ids.
 */
namespace Tessary.Client.Game.Events.Challenges;

public enum ChallengeEventSlotTypeId
{
    Produce,
    Spend,
    Unknown,
}
