/*
 * Shows why the shop can't go on and closes the shop together with the window. The data brings
 * both the error, which decides the text, and the action that closes the shop.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Game.Shop.Payment;

public sealed record PaymentShopErrorPopupConfiguration(Action CloseAction, PaymentError? Error);

/// <summary>Tells the player why the shop has to close.</summary>
public sealed class PaymentShopErrorPopupContentMediator : AbstractContent<PaymentShopErrorPopupConfiguration>
{
    [Wired] private readonly Text errorMessage = null!, errorCode = null!;
    [Wired] private readonly ButtonComponent closeButton = null!;

    /// <summary>
    /// Set with the data. Leave calls it without a null check, so the data must have arrived
    /// before.
    /// </summary>
    private Action closeShop = null!;

    public override void Leave()
    {
        Close();
        closeShop();
    }

    protected override void UpdateUIWithData(PaymentShopErrorPopupConfiguration data)
    {
        // Only these four codes show the error's own message. Another code, or no error at all,
        // gives the general advice to try again.
        errorMessage.Text = data.Error is
        {
            ErrorCode: PaymentErrorCode.PaymentStoreUnavailableError
            or PaymentErrorCode.PaymentProductRequestError or PaymentErrorCode.PaymentProviderFeatureNotSupportedError
            or PaymentErrorCode.PaymentIosClientNotAuthorizedError
        } error
            ? error.Message : this._("CASH_SHOP|Please try opening the shop again.");
        // Without an error the code below would read 0, so its node is hidden.
        errorCode.Node.SetActive(data.Error is not null);
        errorCode.Text = this._("CASH_SHOP|Error Code: %s", ((int)(data.Error?.ErrorCode ?? 0)).ToString());
        closeShop = data.CloseAction;
        closeButton.OverwriteOnClickListener(Leave);
    }
}
