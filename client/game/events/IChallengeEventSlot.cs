/*
 * Gives read access to the medals of a challenge event slot.
 */
namespace Tessary.Client.Game.Events;

public interface IChallengeEventSlot
{
    int Medals { get; }
}
