/*
 * Turns rewards into resource infos for the inherited list. OfType drops null infos before the
 * rows are numbered, so the backgrounds still alternate.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Rewards.Views;

public sealed class CompactRewardListMediator : CompactResourceInfoListMediator
{
    [Inject] private readonly IResourceInfoFactory infos = null!;

    public void SetReward(IReward reward) => SetRewards([reward]);

    public void SetRewards(IEnumerable<IReward> rewards) =>
        SetResourceInfos(infos.CreateResourceInfoFromRewards(rewards, Color.White).OfType<IResourceInfo>());
}
