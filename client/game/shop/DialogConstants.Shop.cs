namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<object> PaymentPurchaseErrorPopup =
        Dialog<object>.CreateModal("PaymentPurchaseError", priority: DialogPriority.Error); // PaymentError
    public static readonly Dialog PaymentPurchaseErrorPopupContent = Dialog.CreateNonModal("PaymentPurchaseError_content");
    public static readonly Dialog<object> PaymentShopError =
        Dialog<object>.CreateModal("PaymentShopError", priority: DialogPriority.Error); // PaymentShopErrorPopupConfiguration
    public static readonly Dialog<object> PaymentShopErrorContent =
        Dialog<object>.CreateModal(
            "PaymentShopError_content", priority: DialogPriority.Error); // PaymentShopErrorPopupConfiguration
    public static readonly Dialog PaymentSuccessPopup = Dialog.CreateModal("PaymentSuccess");
    public static readonly Dialog<object> PaymentSuccessPopupContent =
        Dialog<object>.CreateNonModal("PaymentSuccess_content"); // ICashShopBrixProduct
    public static readonly Dialog<string> ShopWindow = Dialog<string>.CreateNonModal("Shop", baseLayer: 4800);
    public static readonly Dialog ShopContent = Dialog.CreateNonModal("Shop_content");
}
