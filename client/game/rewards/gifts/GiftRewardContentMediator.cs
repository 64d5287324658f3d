/*
 * Fills the window with one view, including its tooltip, for each info that the factory makes from
 * the gift's rewards. The number of views can differ from the number of rewards, since a reward
 * may give several infos or none.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>Shows the rewards from the daily gift.</summary>
public sealed class GiftRewardContentMediator : AbstractContent<List<IReward>>
{
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;

    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;

    protected override void UpdateUIWithData(List<IReward> data)
    {
        foreach (var info in rewardInfos.ConvertToRewardInfos(data))
        {
            var view = Container.Instantiate<RewardView>(rewardTemplate, rewardsContainer);
            view.SetReward(info);
            view.SetTooltip(info.RewardTooltipConfig);
        }
    }
}
