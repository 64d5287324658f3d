using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Asking for rewards or time before the server has sent a gift is reported, and gives nothing.</summary>
public interface IGiftModelDataProvider
{
    IGiftData? GetGiftData();
    bool ShouldDisplayDailyGift();
    bool HasGiftBeenSet();
    bool IsGiftCollected();
    IReadOnlyList<IReward> GetGiftRewards();

    /// <summary>Only the rewards that are plain resources.</summary>
    ResourceCollection GetGiftRewardsResourceCollection();

    /// <summary>Seconds; negative once they have passed.</summary>
    int GetRemainingTime();
}
