namespace Tessary.Client.Game.Shop.Payment;

/// <summary>The numbers are shown to players, who may tell them to the support.</summary>
public enum PaymentErrorCode
{
    PaymentUnknownError = 0,
    PaymentStoreNotReachableError = 20,
    PaymentStoreNotConnectedError = 22,
    PaymentStoreUnavailableError = 23,
    PaymentProductInvalidError = 32,
    PaymentWalletReceiptValidationError = 41,
    PaymentProductRequestError = 50,
    PaymentProviderDeveloperError = 110,
    PaymentProviderFeatureNotSupportedError = 112,
    PaymentProviderPendingPurchaseError = 122,
    PaymentIosClientNotAuthorizedError = 220,
}
