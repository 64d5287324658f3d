/*
 * Pairs a purchase with the error that stopped it, for sending as one JSON text.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed record PaymentPurchaseError(PaymentPurchase Purchase, PaymentError Error) : IToJson;
