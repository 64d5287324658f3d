/*
 * Hands the shop's error window its closing action and an optional error.
 */
namespace Tessary.Client.Game.Shop.Payment;

public sealed record PaymentShopErrorPopupConfiguration(Action CloseAction, PaymentError? Error);
