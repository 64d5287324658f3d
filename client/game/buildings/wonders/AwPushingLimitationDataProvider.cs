/*
 * Caps an amount at the helped player's SpendingLimit; without a helped player or a limit the
 * amount comes back unchanged.
 */
namespace Tessary.Client.Game.Buildings.Wonders;

public sealed class AwPushingLimitationDataProvider(IAWHelpModelDataProvider help) : IAwPushingLimitationDataProvider
{
    public int CapKpAmountByCredits(int kpAmount) => Math.Min(kpAmount, help.GetCurrentPlayer()?.SpendingLimit ?? kpAmount);
}
