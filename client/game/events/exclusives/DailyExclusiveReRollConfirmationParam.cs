namespace Tessary.Client.Game.Events.Exclusives;

/// <param name="OnConfirmAction">None if the player has nothing to pay with.</param>
/// <param name="PremiumCost">0 if a charge pays for it.</param>
/// <param name="RemainingTime">The seconds for which it may still be done.</param>
public sealed record DailyExclusiveReRollConfirmationParam(
    int CurrentCounter, int MaxCounter, Action? OnConfirmAction, int PremiumCost, bool IsButtonActive, int RemainingTime);
