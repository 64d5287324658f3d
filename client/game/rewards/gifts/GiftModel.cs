using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Provides the daily gift. Before it has arrived, the methods for rewards and time report an error.</summary>
public interface IGiftModelDataProvider
{
    IGiftData? GetGiftData();
    bool ShouldDisplayDailyGift();
    bool HasGiftBeenSet();
    bool IsGiftCollected();
    IReadOnlyList<IReward> GetGiftRewards();

    /// <summary>Only the rewards that are plain resources.</summary>
    ResourceCollection GetGiftRewardsResourceCollection();

    /// <summary>How many seconds are left until the next gift. Negative once that time has passed.</summary>
    int GetRemainingTime();
}

public interface IGiftModelManipulator
{
    void UpdateGift(IGiftData gift);
}

public sealed class GiftModel(GiftDataUpdatedSignal.Trigger updated)
    : InvalidatableModel, IGiftModelDataProvider, IGiftModelManipulator
{
    private IGiftData? giftData;

    public void UpdateGift(IGiftData gift)
    {
        giftData = gift;
        updated.Fire();
    }

    public IGiftData? GetGiftData() => giftData;

    public bool ShouldDisplayDailyGift() => HasGiftBeenSet();

    public bool HasGiftBeenSet() => giftData is not null;

    public bool IsGiftCollected() => giftData is { IsCollected: true };

    public IReadOnlyList<IReward> GetGiftRewards()
    {
        if (giftData is null)
            ErrorTracking.RecordException("DailyGiftWasNullForRewards", "When getting rewards the giftData was null.");
        return giftData?.Rewards ?? [];
    }

    public ResourceCollection GetGiftRewardsResourceCollection() =>
        new(GetGiftRewards().OfType<ReceiveResourceReward>().Select(reward => reward.Resource));

    public int GetRemainingTime()
    {
        if (giftData is null)
            ErrorTracking.RecordException(
                "DailyGiftWasNullForRemainingTime", "When getting remaining time the giftData was null.");
        return giftData?.TimeStamp - GameClock.TimeSinceStart ?? 0;
    }

    public override void Invalidate() => giftData = null;
}
