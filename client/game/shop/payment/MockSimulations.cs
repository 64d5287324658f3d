namespace Tessary.Client.Game.Shop.Payment;

/// <summary>Faults that can be simulated in a purchase or in the store itself.</summary>
[Flags]
public enum MockSimulations
{
    None = 0,
    FailInitialization = 1,
    FailConnection = 2,
    FailRequestProducts = 4,

    /// <summary>
    /// The request for pending purchases fails. In the <see cref="PaymentSimulationPopup"/>, this value has a different meaning:
    /// the payment succeeds after some seconds.
    /// </summary>
    FailRequestPending = 8,

    CancelPurchase = 16,
    FailPurchase = 32,

    /// <summary>
    /// The purchase stays pending. If the player has paid, it is delivered when the shop is next opened or the game restarted.
    /// </summary>
    FailPurchaseAsPending = 64,

    FailConsume = 128,
}
