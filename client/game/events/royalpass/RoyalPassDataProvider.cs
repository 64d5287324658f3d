namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Where the player stands between two grand prizes; 0 while no pass is active.</summary>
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
    private RoyalPrizeStep? Next =>
        currencyEvent.GetRoyalPassProgressProperty() is { } progress
        ? configs.GetGrandPrizeStep(progress.NextReachableRewardIndex) : null;

    public bool IsRoyalPassActive() =>
        currencyEvent.GetRoyalPassProgressProperty() is not null && configs.GetCurrentRoyalPassEventRewards() is not null;

    public int GetCurrentGrandPrizeProgress() => GetCurrentGrandPrizeProgress(Next);

    public int GetPaybackDiffBetweenGrandPrizes() => Next?.PaybackDeltaToPrevious ?? 0;

    public int GetCurrentGrandPrizeProgress(RoyalPrizeStep? nextGrandPrizeStep) => nextGrandPrizeStep is null
        ? 0
        : currencyEvent.GetTotalAccumulatedPaybackCurrency()
        + nextGrandPrizeStep.PaybackDeltaToPrevious - nextGrandPrizeStep.RequiredPayback;
}
