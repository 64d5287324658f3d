namespace Tessary.Client.Game.Shop.Payment;

public sealed record PaymentError(PaymentErrorCode ErrorCode, string Message) : IToJson;
