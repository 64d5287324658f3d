/*
 * Declares how a caller lowers a spending limit by an amount.
 */
namespace Tessary.Client.Game.Research.Wonders;

public interface IAWHelpOtherPlayerModel
{
    void FakeReduceSpendingLimit(int amount);
}
