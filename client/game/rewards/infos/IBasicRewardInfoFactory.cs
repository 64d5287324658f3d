namespace Tessary.Client.Game.Rewards.Infos;

public interface IBasicRewardInfoFactory
{
    IRewardInfo ConvertToRewardInfo(IReward reward);
}
