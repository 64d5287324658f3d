namespace Tessary.Client.Game.Shop.Premium;

public readonly record struct PremiumConfirmationParams(int NeededPremium, Action? OnCancel, Action OnAccept)
{
    /// <summary>
    /// What is needed from second to second, and null once there is nothing left to buy; unset if it stays the same.
    /// </summary>
    public Func<int?>? Price { get; init; }
}
