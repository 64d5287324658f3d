/*
 * Opens the payment popups through one injected dialog command, choosing the dialog by its
 * constant. The error popup also receives the error as data.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Payment.Records;

namespace Tessary.Client.Game.Shop.Popups;

public sealed class PaymentPopupController(OpenDialogCommand openDialog) : IPaymentPopupController
{
    public void OpenErrorPopup(PaymentError error) => openDialog.Execute(DialogConstants.PaymentPurchaseErrorPopup, error);

    public void OpenSuccessPopup() => openDialog.Execute(DialogConstants.PaymentSuccessPopup);
}
