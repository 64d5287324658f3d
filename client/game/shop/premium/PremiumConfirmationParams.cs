namespace Tessary.Client.Game.Shop.Premium;

public readonly record struct PremiumConfirmationParams(int NeededPremium, Action? OnCancel, Action OnAccept)
{
    /// <summary>
    /// Returns the current price, which is updated every second, or null once there is nothing left to buy. Unset for a fixed
    /// price.
    /// </summary>
    public Func<int?>? Price { get; init; }
}
