/*
 * Fills a container with one reward view per entry that the provider returns for the item's
 * chapter and kit id. Each view gets the converted reward info for display, but the raw reward for
 * its tooltip. No toggle or callback is attached, so nothing is reported back from the rows.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Rewards.Kits;

/// <summary>Shows the rewards in a selection kit. The player cannot choose one here.</summary>
public sealed class RewardSelectionKitPreviewMediator : AbstractContent<IRewardSelectionKitItem>
{
    [Wired] private readonly Template rewardTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;

    [Inject] private readonly IRewardSelectionKitDataProvider kits = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;

    protected override void UpdateUIWithData(IRewardSelectionKitItem data)
    {
        foreach (var reward in kits.GetRewards(data.ChapterIndex, data.ItemConfig.ID))
        {
            var view = Container.Instantiate<RewardView>(rewardTemplate, rewardsContainer);
            view.SetReward(rewardInfos.ConvertToRewardInfoOrGift(reward));
            view.SetTooltip(reward);
        }
    }
}
