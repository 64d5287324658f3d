/*
 * Leads a diamond purchase from its price to the call that buys. Spend compares the price with the
 * player's diamonds, then either offers the shop or asks for confirmation, which is skipped for a
 * price of zero or if the player's settings say so. Agreement leads to SpendAgreed, which gives
 * the current request owner the price, the purchase and a callback for a risen price. That
 * callback asks again and checks the balance anew, so this can repeat until the player cancels or
 * the price holds.
 */
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Premium;

public interface IPremiumHandler
{
    /// <summary>Asks the player to agree to the price. Then <paramref name="onConfirmCall"/> must send the purchase.</summary>
    void Spend(
        int amount,
        Action onConfirmCall,
        Action? onCancelCall = null,
        Action? onEnterShopCall = null,
        bool willQueryForResourceUpdate = false);

    /// <summary>Lets the player pay diamonds to end a timer early. The price falls with the remaining time.</summary>
    void Spend(Func<int> secondsLeft, Func<int, int> priceOfSeconds, Action onConfirmCall);

    /// <summary>The price to which the player has agreed for the purchase in progress, or 0 if there is none.</summary>
    int Agreed { get; }

    /// <summary>Buys something for the price to which the player has agreed. Asks again if the price has risen.</summary>
    void SpendAgreed(int agreed, Action buy);
}

public sealed class PremiumHandler(
    IResourceModelDataProvider resources,
    OpenDialogCommand openDialog,
    ISettingsModelDataProvider settings,
    CityChangeModeSignal.Trigger changeMode,
    OpenPremiumShopCommand openShop,
    SetResourceQueryingForNextPurchaseCommand setResourceQuerying) : IPremiumHandler
{
    public int Agreed => RequestOwners.Current.Agreed ?? 0;

    public void Spend(
        int amount, Action onConfirmCall, Action? onCancelCall, Action? onEnterShopCall, bool willQueryForResourceUpdate)
    {
        // Only a positive difference means that diamonds are missing. With a price of 50 and 30
        // owned, 20 are missing and the shop is offered; with 50 owned the difference is 0 and the
        // player is asked.
        if (MissingFor(amount) is > 0 and var missing)
            OfferShop(missing, () => EnterShop(onEnterShopCall, willQueryForResourceUpdate), onCancelCall);
        else
            AskPlayer(amount, null, onConfirmCall, onCancelCall);
    }

    public void Spend(Func<int> secondsLeft, Func<int, int> priceOfSeconds, Action onConfirmCall)
    {
        // Gives null once the timer has run out, which ends the purchase silently. It is evaluated
        // here for the balance check and again when the player accepts, because time passes while
        // the window is open.
        Func<int?> price = () => secondsLeft() is > 0 and var seconds ? priceOfSeconds(seconds) : null;
        if (price() is not { } amount)
            return;
        if (MissingFor(amount) is > 0 and var missing)
            OfferShop(missing, () => EnterShop(null, willQueryForResourceUpdate: false), null);
        else
            AskPlayer(amount, price, onConfirmCall, null);
    }

    public void SpendAgreed(int agreed, Action buy)
    {
        // Ignores the second click of a double-click, which would buy again if no confirmation window is shown.
        if (agreed > 0)
            Stage.Current.Get<EventSystem>().IgnoreRepeatedClicks();
        RequestOwners.Current.Buy(agreed, buy, price => AskAgain(price, buy));
    }

    private void AskPlayer(int amount, Func<int?>? price, Action buy, Action? onCancel)
    {
        // A price of zero or less needs no consent, so it skips the window even if the player
        // wants confirmations.
        if (amount <= 0 || !settings.ShouldShowDiamondConfirmation())
            SpendAgreed(amount, buy);
        else
            openDialog.Execute(
                DialogConstants.BuyWithPremiumConfirmation,
                new(amount, onCancel, Accept) { Price = price });

        void Accept()
        {
            // A fixed price is taken as it was shown, but a timed one is calculated again. If the
            // window opened at 40 and the timer now gives 35, the player agrees to 35; if the
            // timer has ended, nothing is bought.
            if ((price is null ? amount : price()) is { } current)
                SpendAgreed(current, buy);
        }
    }

    private int MissingFor(int amount) => amount - resources.GetResourceByType(ResourceType.PREMIUM);

    private void AskAgain(int price, Action buy)
    {
        var popup = ConfirmationPopupParam
            .Create(this._("The price has risen"), this._("This costs %s Diamonds now. Do you still want it?", price))
            .SetOnConfirm(this._("Ok"), () =>
            {
                // The balance is checked again because the player may afford the old price but not
                // the new one. SpendAgreed is called directly, since this popup already was the
                // confirmation.
                if (MissingFor(price) is > 0 and var missing)
                    OfferShop(missing, () => EnterShop(null, willQueryForResourceUpdate: false), null);
                else
                    SpendAgreed(price, buy);
            })
            .SetOnCancel(this._("Cancel"), null);
        openDialog.Execute(DialogConstants.ConfirmationPopup, popup);
    }

    private void OfferShop(int missing, Action onAccept, Action? onCancel)
    {
        var message = this._("You need %s more Diamonds to buy this. Do you wish to buy more?", missing);
        var popup = ConfirmationPopupParam.Create(this._("Not enough Diamonds"), message)
            .SetOnConfirm(this._("Ok"), onAccept)
            .SetOnCancel(this._("Cancel"), onCancel);
        openDialog.Execute(DialogConstants.ConfirmationPopup, popup);
    }

    /// <summary>
    /// The query flag applies to the next purchase, so it must be set before the shop opens and the
    /// player can make one.
    /// </summary>
    private void EnterShop(Action? onEnterShop, bool willQueryForResourceUpdate)
    {
        onEnterShop?.Invoke();
        setResourceQuerying.Execute(willQueryForResourceUpdate);
        changeMode.Fire(CityActionState.DEFAULT, null, null);
        openShop.Execute();
    }
}
