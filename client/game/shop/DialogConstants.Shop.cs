/*
 * Describes the dialogs of the shop and of payments as shared constants. A window and its content
 * are separate entries, and the content's name adds "_content" to the window's name. The error
 * windows get error priority.
 */
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<PaymentError> PaymentPurchaseErrorPopup =
        Dialog<PaymentError>.CreateModal("PaymentPurchaseError", priority: DialogPriority.Error);
    public static readonly Dialog PaymentPurchaseErrorPopupContent = Dialog.CreateNonModal("PaymentPurchaseError_content");
    public static readonly Dialog<PaymentShopErrorPopupConfiguration> PaymentShopError =
        Dialog<PaymentShopErrorPopupConfiguration>.CreateModal("PaymentShopError", priority: DialogPriority.Error);
    public static readonly Dialog<PaymentShopErrorPopupConfiguration> PaymentShopErrorContent =
        Dialog<PaymentShopErrorPopupConfiguration>.CreateModal("PaymentShopError_content", priority: DialogPriority.Error);
    public static readonly Dialog PaymentSuccessPopup = Dialog.CreateModal("PaymentSuccess");
    public static readonly Dialog PaymentSuccessPopupContent = Dialog.CreateNonModal("PaymentSuccess_content");
    /// <summary>
    /// The type argument means the type PaymentSimulation, not this field, because C# skips fields
    /// where a type is expected.
    /// </summary>
    public static readonly Dialog<PaymentSimulation> PaymentSimulation = Dialog<PaymentSimulation>.CreateModal(
        "PaymentSimulation");
    /// <summary>
    /// Unlike the payment windows, the shop is not modal and sets its own base layer.
    /// </summary>
    public static readonly Dialog<string> ShopWindow = Dialog<string>.CreateNonModal("Shop", baseLayer: 4800, hidesModal: true);
    public static readonly Dialog ShopContent = Dialog.CreateNonModal("Shop_content");
}
