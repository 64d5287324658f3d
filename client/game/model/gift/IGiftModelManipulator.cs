/*
 * Write side for the gift that IGiftModelDataProvider reads; takes it as one object.
 */
namespace Tessary.Client.Game.Model.Gift;

public interface IGiftModelManipulator
{
    void UpdateGift(IGiftData gift);
}
