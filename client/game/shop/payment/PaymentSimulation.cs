namespace Tessary.Client.Game.Shop.Payment;

/// <param name="Callback">Called once, also when the window is closed without a choice.</param>
public sealed record PaymentSimulation(PaymentProduct Product, Action<MockSimulations> Callback);
