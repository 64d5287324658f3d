/*
 * Adds a price label to the revive button, whose visibility and click handling stay in the base
 * class.
 */
namespace Tessary.Client.Game.Army.Battles;

public abstract class AbstractArmySlotPremiumButton<T> : AbstractArmySlotReviveButton<T>
{
    [Wired] private readonly Text buyButtonText = null!;

    public void SetCostsInDiamonds(int amount) => buyButtonText.Text = amount.AsFormattedPremiumAmount();
}
