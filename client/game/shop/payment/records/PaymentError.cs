/*
 * Carries a payment failure as a code with a message.
 */
namespace Tessary.Client.Game.Shop.Payment.Records;

public sealed record PaymentError(PaymentErrorCode ErrorCode, string Message) : IToJson;
