namespace Tessary.Client.Game.Shop.Premium;

public interface IPremiumHandler
{
    /// <summary>
    /// Asks the player, if the settings say so, or offers the shop when the premium currency does not suffice. Nothing is
    /// deducted here: <paramref name="onConfirmCall"/> sends the caller's request.
    /// </summary>
    void Spend(
        int amount,
        Action onConfirmCall,
        Action? onCancelCall = null,
        Action? onEnterShopCall = null,
        bool willQueryForResourceUpdate = false);
}
