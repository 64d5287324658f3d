namespace Tessary.Client.Game.Shop.Premium;

public readonly record struct PremiumConfirmationParams(int NeededPremium, Action? OnCancel, Action OnAccept);
