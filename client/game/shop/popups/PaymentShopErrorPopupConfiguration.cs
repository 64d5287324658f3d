/*
 * Hands an error popup its close action and an optional error.
 */
using Tessary.Client.Game.Shop.Payment.Records;

namespace Tessary.Client.Game.Shop.Popups;

public sealed record PaymentShopErrorPopupConfiguration(Action CloseAction, PaymentError? Error);
