/*
 * Fills the rewards window: each reward chance that can be turned into display info becomes one
 * entry in the SpireEncounterRewardsView, which then gets the chest picture and the text.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Spire.Map;

public sealed class SpireEncounterRewardsMediator : AbstractContent<SpireEncounterRewardsOverviewData>
{
    [Wired] private readonly SpireEncounterRewardsView view = null!;

    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;

    protected override void UpdateUIWithData(SpireEncounterRewardsOverviewData data)
    {
        foreach (var chance in data.RewardChances)
        {
            // A reward without display info is left out, while the others are still shown.
            if (rewardInfos.ConvertToRewardInfo(chance.Reward) is { } info)
                view.AddRewardView(chance, info);
        }

        view.SetChestSprite(data.ChestIcon);
        view.SetDescription(data.Text);
    }
}
