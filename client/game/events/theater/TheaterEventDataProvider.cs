namespace Tessary.Client.Game.Events.Theater;

public interface ITheaterEventDataProvider
{
    /// <summary>Whether a theater event is running.</summary>
    bool IsActive();

    /// <summary>
    /// The index of the reward, or -1 if it is unknown. Rewards are recognised by the progress points that they require.
    /// </summary>
    int GetIntermediateRewardIndex(IIntermediateReward reward);

    /// <param name="index">Counts only the rewards that the player has not reached yet; 0 is the next one.</param>
    IIntermediateReward? GetNextCollectableIntermediateReward(int index);
}

public sealed class TheaterEventDataProvider(ICurrencyEventDataProvider currencyEvent, IIntermediateRewardsModel rewards)
    : ITheaterEventDataProvider
{
    public bool IsActive() => currencyEvent.GetActiveEvent()?.CurrencyEventType == CurrencyEventType.THEATER;

    public int GetIntermediateRewardIndex(IIntermediateReward reward) =>
        rewards.GetRewards().ToList().FindIndex(each => each.RequiredPayback == reward.RequiredPayback);

    public IIntermediateReward? GetNextCollectableIntermediateReward(int index)
    {
        var total = currencyEvent.GetTotalAccumulatedPaybackCurrency();
        return rewards.GetRewards().Where(reward => reward.RequiredPayback > total).ElementAtOrDefault(index);
    }
}
