using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

public interface IResourceInfoRewardReceiver
{
    /// <summary>What a row can be made of; null, and reported, for a reward that has no row.</summary>
    object? ApplyReward(IReward? reward);
}
