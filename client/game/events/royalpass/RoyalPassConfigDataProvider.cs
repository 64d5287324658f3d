/*
 * Turns the configured prizes of the active event into steps with running totals, and combines
 * them with the player's progress. Track builds both the royal and the grand list and repeats the
 * iterable prizes once the configured ones run out. CreatePrizeStepSets pairs the two lists by
 * index and gives each side its state. Nothing is cached, so each call reflects the current event
 * and progress.
 */
namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>
/// The royal prizes and the grand prizes of the running event. If there are no such prizes, all results are empty or null.
/// </summary>
public interface IRoyalPassConfigDataProvider
{
    RoyalPassEventRewards? GetCurrentRoyalPassEventRewards();

    RoyalPrizeStep? GetGrandPrizeStep(int stepIndex);

    RoyalPrizeStep? GetRoyalPrizeStep(int stepIndex);

    List<RoyalPrizeStep> GetAllGrandPrizeSteps(int rewardCount);

    List<RoyalPrizeStep> GetAllRoyalPrizeSteps(int rewardCount);

    /// <summary>The prizes that the player has reached, the next prize, and the 20 prizes after it.</summary>
    List<RoyalPassPrizeStepSet> CreatePrizeStepSets();
}

public sealed class RoyalPassConfigDataProvider(IRoyalPassConfigModelGetter model, ICurrencyEventDataProvider currencyEvent)
    : IRoyalPassConfigDataProvider
{
    private const int ADDITIONAL_PRIZES_TO_LOAD = 20;

    public RoyalPassEventRewards? GetCurrentRoyalPassEventRewards() =>
        currencyEvent.GetActiveEvent() is { } active ? model.GetRoyalPassData(active.SubType) : null;

    /// <summary>
    /// Builds the list up to the wanted step, since its total depends on all steps before it. Index
    /// 2 asks for 3 steps and takes the last.
    /// </summary>
    public RoyalPrizeStep? GetGrandPrizeStep(int stepIndex) => Last(GetAllGrandPrizeSteps(stepIndex + 1), stepIndex);

    public RoyalPrizeStep? GetRoyalPrizeStep(int stepIndex) => Last(GetAllRoyalPrizeSteps(stepIndex + 1), stepIndex);

    public List<RoyalPrizeStep> GetAllGrandPrizeSteps(int rewardCount) =>
        Track(GetCurrentRoyalPassEventRewards()?.GrandPrizes, rewardCount);

    public List<RoyalPrizeStep> GetAllRoyalPrizeSteps(int rewardCount) =>
        Track(GetCurrentRoyalPassEventRewards()?.RoyalPrizes, rewardCount);

    public List<RoyalPassPrizeStepSet> CreatePrizeStepSets()
    {
        if (currencyEvent.GetRoyalPassProgressProperty() is not { } progress)
            return [];
        // With a next reachable index of 5, this gives 5 + 1 + 20 = 26 steps: indexes 0 to 4 are
        // reached, 5 is next, and 6 to 25 follow.
        var count = progress.NextReachableRewardIndex + 1 + ADDITIONAL_PRIZES_TO_LOAD;
        // Zip stops at the shorter list, so a track that was cut short for lack of iterable prizes
        // shortens the whole result.
        return
        [
            .. GetAllRoyalPrizeSteps(count).Zip(GetAllGrandPrizeSteps(count)).Select((steps, index) => new RoyalPassPrizeStepSet(
                steps.First,
                progress.HasRoyalPass
                    ? StateOf(index, progress.CurrentRoyalPrizeIndex, progress.IsRoyalPrizeClaimable)
                    : RoyalPrizeStepState.Locked,
                steps.Second,
                StateOf(index, progress.CurrentGrandPrizeIndex, progress.IsGrandPrizeClaimable),
                index < progress.NextReachableRewardIndex)),
        ];
    }

    /// <summary>
    /// With a current index of 3, steps 0 to 2 are claimed, step 3 is claimable if the flag is set,
    /// and later steps are not claimable.
    /// </summary>
    private static RoyalPrizeStepState StateOf(int index, int current, bool isClaimable) =>
        index < current ? RoyalPrizeStepState.Claimed
        : index == current && isClaimable ? RoyalPrizeStepState.Claimable
        : RoyalPrizeStepState.NotClaimable;

    /// <summary>
    /// An index beyond the end, possible when Track has shortened the list, gives null.
    /// </summary>
    private static RoyalPrizeStep? Last(List<RoyalPrizeStep> steps, int index) =>
        index < 0 ? null : steps.ElementAtOrDefault(index);

    private static List<RoyalPrizeStep> Track(IReadOnlyList<RoyalPassReward>? prizes, int count)
    {
        if (prizes is null)
            return [];
        var steps = new List<RoyalPrizeStep>();
        // Sums the deltas, so each step holds the total needed from the start: deltas of 10, 20
        // and 20 give 10, 30 and 50.
        var payback = 0;
        var again = prizes.Where(prize => prize.IsIterable).ToList();
        if (again.Count == 0 && prizes.Count < count)
        {
            ErrorTracking.RecordException(
                "NoIterablePrizesFound",
                $"No iterable prizes defined but rewardCount {count} was bigger than prizesCount {prizes.Count}");
            // Limits the list to the configured prizes. The loop then never reaches the modulo
            // below with an empty list, which would divide by zero.
            count = prizes.Count;
        }

        for (var i = 0; i < count; i++)
        {
            // With 10 prizes, 2 of them iterable, index 13 gives (13 - 10) % 2 = 1, the second
            // iterable prize.
            var prize = i < prizes.Count ? prizes[i] : again[(i - prizes.Count) % again.Count];
            payback += prize.Delta;
            steps.Add(new RoyalPrizeStep(prize.Reward, payback, prize.Delta));
        }

        return steps;
    }
}
