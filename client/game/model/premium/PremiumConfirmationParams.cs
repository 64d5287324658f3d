/*
 * Bundles a premium amount with a callback for either answer; OnCancel may be null, OnAccept may
 * not.
 */
namespace Tessary.Client.Game.Model.Premium;

public readonly record struct PremiumConfirmationParams(int NeededPremium, Action? OnCancel, Action OnAccept);
