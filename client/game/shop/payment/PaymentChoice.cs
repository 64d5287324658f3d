namespace Tessary.Client.Game.Shop.Payment;

public enum PaymentChoice
{
    Cancel,
    Pay,

    /// <summary>It is paid, but arrives only when the shop is opened again or the game started anew.</summary>
    PayLater,
    Decline,
}
