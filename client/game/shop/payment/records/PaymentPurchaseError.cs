/*
 * Joins a payment error to the purchase it belongs to.
 */
namespace Tessary.Client.Game.Shop.Payment.Records;

public sealed record PaymentPurchaseError(PaymentPurchase Purchase, PaymentError Error) : IToJson;
