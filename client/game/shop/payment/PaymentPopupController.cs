using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Shop.Payment;

public sealed class PaymentPopupController(OpenDialogCommand openDialog) : IPaymentPopupController
{
    public void OpenErrorPopup(PaymentError error) => openDialog.Execute(DialogConstants.PaymentPurchaseErrorPopup, error);

    public void OpenSuccessPopup() => openDialog.Execute(DialogConstants.PaymentSuccessPopup);
}
