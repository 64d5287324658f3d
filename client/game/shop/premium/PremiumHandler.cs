using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Resources;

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

public sealed class PremiumHandler(
    IResourceModelDataProvider resources,
    OpenDialogCommand openDialog,
    IDialogModelDataProvider dialogs,
    CloseDialogCommand closeDialog,
    ISettingsModelDataProvider settings,
    CityChangeModeSignal.Trigger changeMode,
    OpenPremiumShopCommand openShop,
    SetResourceQueryingForNextPurchaseCommand setResourceQuerying) : IPremiumHandler
{
    public void Spend(
        int amount, Action onConfirmCall, Action? onCancelCall, Action? onEnterShopCall, bool willQueryForResourceUpdate)
    {
        var missing = amount - resources.GetResourceByType(ResourceType.PREMIUM);
        if (missing > 0)
            OfferShop(missing, () => EnterShop(onEnterShopCall, willQueryForResourceUpdate), onCancelCall);
        else if (amount <= 0 || !settings.ShouldShowDiamondConfirmation())
            onConfirmCall();
        else
            openDialog.Execute(DialogConstants.BuyWithPremiumConfirmation, new(amount, onCancelCall, onConfirmCall));
    }

    private void OfferShop(int missing, Action onAccept, Action? onCancel)
    {
        var message = this._("You need %s more Diamonds to buy this. Do you wish to buy more?", missing);
        var popup = ConfirmationPopupParam.Create(this._("Not enough Diamonds"), message)
            .SetOnConfirm(this._("Ok"), onAccept)
            .SetOnCancel(this._("Cancel"), onCancel);
        openDialog.Execute(DialogConstants.ConfirmationPopup, popup);
    }

    private void EnterShop(Action? onEnterShop, bool willQueryForResourceUpdate)
    {
        onEnterShop?.Invoke();
        setResourceQuerying.Execute(willQueryForResourceUpdate);

        // The question, and whatever else would lie above the shop.
        dialogs.GetOpenDialogs().FindAll(window => window.Dialog.IsModal).ForEach(closeDialog.Execute);
        changeMode.Fire(CityActionState.DEFAULT, null, null);
        openShop.Execute();
    }
}
