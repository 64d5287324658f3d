/*
 * Tells the player how a payment ended: with success, or with the given error.
 */
namespace Tessary.Client.Game.Shop.Payment;

public interface IPaymentPopupController
{
    void OpenErrorPopup(PaymentError error);

    void OpenSuccessPopup();
}
