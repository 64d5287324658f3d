using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Model.Gift;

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
