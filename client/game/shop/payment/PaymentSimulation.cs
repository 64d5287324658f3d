namespace Tessary.Client.Game.Shop.Payment;

/// <param name="OnChosen">Called once, also when the window is closed without a choice.</param>
public sealed record PaymentSimulation(PaymentProduct Product, Action<PaymentChoice> OnChosen);
