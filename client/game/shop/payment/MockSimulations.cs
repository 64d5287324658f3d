namespace Tessary.Client.Game.Shop.Payment;

/// <summary>What goes wrong with a purchase, or with the store itself.</summary>
[Flags]
public enum MockSimulations
{
    None = 0,
    FailInitialization = 1,
    FailConnection = 2,
    FailRequestProducts = 4,

    /// <summary>At the till, a payment that takes its time and succeeds.</summary>
    FailRequestPending = 8,

    CancelPurchase = 16,
    FailPurchase = 32,

    /// <summary>It is paid, but arrives only when the shop is opened again or the game started anew.</summary>
    FailPurchaseAsPending = 64,

    FailConsume = 128,
}
