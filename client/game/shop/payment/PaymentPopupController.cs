/*
 * Opens the payment dialogs through OpenDialogCommand, which gets the dialog's constant. The error
 * popup receives the whole error as its parameter, while the success popup opens without one.
 */
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Shop.Payment;

public interface IPaymentPopupController
{
    void OpenErrorPopup(PaymentError error);

    void OpenSuccessPopup();
}

public sealed class PaymentPopupController(OpenDialogCommand openDialog) : IPaymentPopupController
{
    public void OpenErrorPopup(PaymentError error) => openDialog.Execute(DialogConstants.PaymentPurchaseErrorPopup, error);

    public void OpenSuccessPopup() => openDialog.Execute(DialogConstants.PaymentSuccessPopup);
}
