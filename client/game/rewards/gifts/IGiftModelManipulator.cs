/*
 * Lets the controller replace the stored gift with a newer one.
 */
namespace Tessary.Client.Game.Rewards.Gifts;

public interface IGiftModelManipulator
{
    void UpdateGift(IGiftData gift);
}
