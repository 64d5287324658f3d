/*
 * Opens a popup for a payment's outcome, failure or success.
 */
using Tessary.Client.Game.Shop.Payment.Records;

namespace Tessary.Client.Game.Shop.Popups;

public interface IPaymentPopupController
{
    void OpenErrorPopup(PaymentError error);

    void OpenSuccessPopup();
}
