/*
 * Supplies the royal pass numbers for the progress display of a theater event. Each getter first
 * checks `IsActive`, which reports missing data, and falls back to a fixed number instead of
 * failing. When the bar is full, the display fades out, is set up again and fades back in.
 */
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Shows the progress towards the next grand prize of the royal pass.</summary>
public sealed class RoyalPassTheaterEventProgressMediator : AbstractEventProgressMediator
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly float backgroundFadeTime = 1;

    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IRoyalPassDataProvider royalPass = null!;

    /// <summary>
    /// The check in `IsActive` covers a missing property, which is why `!` is allowed here.
    /// `Math.Max` keeps index 0 from giving -1, while index 3 gives 2.
    /// </summary>
    public override int GetCollectedGrandPrizeCount() =>
        IsActive() ? Math.Max(0, currencyEvent.GetRoyalPassProgressProperty()!.NextReachableRewardIndex - 1) : 0;

    /// <summary>
    /// The fallback is 1 and not 0, so that the inactive display reads 0 of 1 and has a range that
    /// isn't empty.
    /// </summary>
    public override int GetMaxProgress() => IsActive() ? royalPass.GetPaybackDiffBetweenGrandPrizes() : 1;

    public override int GetCurrentProgress() => IsActive() ? royalPass.GetCurrentGrandPrizeProgress() : 0;

    /// <summary>
    /// The order matters: `SetupProgress` runs while the group is invisible, so the player doesn't
    /// see the bar jump to the next stretch.
    /// </summary>
    [Inject]
    private void Listen(CurrencyEventProgressBarReachedFullSignal reachedFull) => Subscribe(reachedFull, () => new Sequence()
        .Append(canvasGroup.TweenAlpha(0, backgroundFadeTime))
        .AppendCallback(SetupProgress)
        .Append(canvasGroup.TweenAlpha(1, backgroundFadeTime)));

    private bool IsActive()
    {
        if (royalPass.IsRoyalPassActive())
            return true;
        ErrorTracking.RecordException(
            "RoyalPassDataMissing",
            "Tried to update progress for royal pass theater event windows without royal pass data being available");
        return false;
    }
}
