namespace Tessary.Client.Game.Shop.Premium;

public readonly record struct PremiumConfirmationParams(int NeededPremium, Action? OnCancel, Action OnAccept)
{
    /// <summary>
    /// For a price that changes over time. Called every second. Returns null once there is nothing left to buy.
    /// </summary>
    public Func<int?>? Price { get; init; }
}
