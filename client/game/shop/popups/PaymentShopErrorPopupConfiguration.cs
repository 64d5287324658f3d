using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop.Popups;

public sealed record PaymentShopErrorPopupConfiguration(Action CloseAction, PaymentError? Error);
