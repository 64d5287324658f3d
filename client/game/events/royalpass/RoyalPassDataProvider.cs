/*
 * Turns the player's total payback into progress within the current stretch, from the previous
 * grand prize to the next. The event data supplies the index and the total, and the configuration
 * supplies the step at that index. Nothing is stored here, so each call reads both sources again.
 */
namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>The player's progress from one grand prize to the next. All numbers are 0 if the event has no royal pass.</summary>
public interface IRoyalPassDataProvider
{
    bool IsRoyalPassActive();

    int GetCurrentGrandPrizeProgress();

    int GetPaybackDiffBetweenGrandPrizes();

    int GetCurrentGrandPrizeProgress(RoyalPrizeStep? nextGrandPrizeStep);
}

public sealed class RoyalPassDataProvider(IRoyalPassConfigDataProvider configs, ICurrencyEventDataProvider currencyEvent)
    : IRoyalPassDataProvider
{
    /// <summary>
    /// Null if the event has no royal pass progress or the configuration has no step at the index.
    /// Both cases make the numbers below 0.
    /// </summary>
    private RoyalPrizeStep? Next =>
        currencyEvent.GetRoyalPassProgressProperty() is { } progress
        ? configs.GetGrandPrizeStep(progress.NextReachableRewardIndex) : null;

    public bool IsRoyalPassActive() =>
        currencyEvent.GetRoyalPassProgressProperty() is not null && configs.GetCurrentRoyalPassEventRewards() is not null;

    public int GetCurrentGrandPrizeProgress() => GetCurrentGrandPrizeProgress(Next);

    public int GetPaybackDiffBetweenGrandPrizes() => Next?.PaybackDeltaToPrevious ?? 0;

    /// <summary>
    /// The previous prize's threshold is `RequiredPayback - PaybackDeltaToPrevious`, and the total
    /// is counted from there. With 500 required, a delta of 200 and a total of 350, the stretch
    /// began at 300 and the result is 50. The result is not clamped: a total of 550 gives 250,
    /// which is more than the delta.
    /// </summary>
    public int GetCurrentGrandPrizeProgress(RoyalPrizeStep? nextGrandPrizeStep) => nextGrandPrizeStep is null
        ? 0
        : currencyEvent.GetTotalAccumulatedPaybackCurrency()
        + nextGrandPrizeStep.PaybackDeltaToPrevious - nextGrandPrizeStep.RequiredPayback;
}
