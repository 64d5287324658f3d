namespace Tessary.Client.Game.Rewards;

public interface IWeightedRewardModelDataProvider
{
    IWeightedReward? GetRewardConfigByRewardSubType(string subType);
}
