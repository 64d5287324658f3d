/*
 * Describes why a payment step failed, in records that cross between the game and a store's
 * plug-in as JSON. A PaymentError alone answers requests such as connecting; where a purchase or
 * its delivery fails, PaymentPurchaseError adds the purchase concerned. Codes are written as
 * numbers, so a new code needs an unused number and an existing number must stay.
 */
namespace Tessary.Client.Game.Shop.Payment;

/// <summary>
/// The reasons why a payment can fail. The game shows the reason's name or number, which the player can report to the support.
/// </summary>
public enum PaymentErrorCode
{
    /// <summary>
    /// Being 0, this is also the result when an error text contains no code.
    /// </summary>
    PaymentUnknownError = 0,
    PaymentConfigurationInvalidError = 10,
    PaymentStoreNotReachableError = 20,
    PaymentStoreAlreadyConnectedError = 21,
    PaymentStoreNotConnectedError = 22,
    PaymentStoreUnavailableError = 23,
    PaymentStoreConnectionRequestInProgressError = 24,
    PaymentStoreAccountNotFoundError = 25,
    PaymentProductNotCachedError = 30,
    PaymentProductUnavailableError = 31,
    PaymentProductInvalidError = 32,
    PaymentPurchaseAlreadyInProgressError = 33,
    PaymentWalletCreateSessionError = 40,
    PaymentWalletReceiptValidationError = 41,
    PaymentWalletUpdateSessionError = 42,
    PaymentWalletGetSessionError = 43,
    PaymentProductRequestError = 50,
    PaymentProductRequestInProgressError = 51,
    PaymentJsonSerializationError = 60,
    PaymentPendingPurchaseRequestInProgressError = 70,
    PaymentConsumeAlreadyInProgressError = 80,
    PaymentProviderActivityError = 100,
    /// <summary>
    /// MockProviderWrapper uses this code for each error that it simulates, with a message such as
    /// "Simulated: FailConsume".
    /// </summary>
    PaymentProviderDeveloperError = 110,
    PaymentProviderApiNotSupportedError = 111,
    PaymentProviderFeatureNotSupportedError = 112,
    PaymentProviderUserCancelledError = 113,
    PaymentProviderRequestInProgressError = 114,
    PaymentProviderItemAlreadyOwnedError = 120,
    PaymentProviderItemNotOwnedError = 121,
    PaymentProviderPendingPurchaseError = 122,
    PaymentAmazonPurchaseFailedOrUserCancelledError = 131,
    PaymentIosStoreReceiptRequestError = 210,
    PaymentIosClientNotAuthorizedError = 220,
    PaymentBackgroundUnknownError = 221,
    PaymentDeferredPurchaseError = 222,
    PaymentZCRequestWebShopUrlError = 301,
    PaymentZCShopClosedWithUnsuccessfulPurchase = 302,
    PaymentZCWindowNoListenerSupport = 303,
    PaymentZCShopUrlLoadingError = 304,
    PaymentNoProviderRegisteredError = 400,
}

/// <summary>
/// PaymentForm does not list this type itself. Its JSON metadata is generated because
/// PaymentPurchaseError contains it, so removing that entry would also break reading a plain error.
/// </summary>
public sealed record PaymentError(PaymentErrorCode ErrorCode, string Message) : IToJson;

public sealed record PaymentPurchaseError(PaymentPurchase Purchase, PaymentError Error) : IToJson;
