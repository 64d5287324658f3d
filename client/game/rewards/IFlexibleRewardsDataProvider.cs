using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Rewards;

/// <summary>What a flexible reward stands for. Each answer is a new record; null, and reported, for an unknown id.</summary>
public interface IFlexibleRewardsDataProvider
{
    /// <summary>For the player's chapter.</summary>
    RewardVO? GetReward(string id);

    RewardVO? GetReward(string id, int chapter);
}
