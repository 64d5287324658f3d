/*
 * Shows a reward through AmountBenefitRewardView and decides what its button does. Setup looks for
 * a window with more details; if there is one, the button opens it and the tooltip is disabled,
 * otherwise the button shows the reward's tooltip.
 */
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>A reward with a button, which opens its tooltip or a window with more details.</summary>
public sealed class AmountBenefitRewardContainer : Component
{
    [Wired] private readonly AmountBenefitRewardView amountBenefitRewardView = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;
    [Wired] private readonly Button rewardTooltipButton = null!;

    [Inject] private readonly ICurrencyEventGrandPrizeDataProvider grandPrize = null!;
    [Inject] private readonly OpenGrandPrizeTeaserCommand openGrandPrizeTeaser = null!;
    [Inject] private readonly IEvolvingBuildingsDataProvider evolvingBuildings = null!;
    [Inject] private readonly OpenEvolvingBuildingStageOverviewForConfig openStageOverview = null!;

    public void Setup(IReward reward, IRewardInfo info, Color rarityColor)
    {
        amountBenefitRewardView.SetReward(info, rarityColor);
        // Stays null if no window applies. The grand prize teaser is checked first, so it wins
        // over the stage overview for an evolving building.
        Action? more = null;
        if (grandPrize.ShouldShowGrandPrizeTeaser(reward))
            more = openGrandPrizeTeaser.Execute;
        else if (reward is ReceiveBuildingReward { BuildingConfig: { } config } && evolvingBuildings.IsEvolvingBuilding(config))
            more = () => openStageOverview.Execute(config);

        rewardTooltip.Enabled = more is null;
        // Only rewards that use the tooltip are passed to it, because SetReward reports an error
        // for a reward without a config.
        if (more is null)
            rewardTooltip.SetReward(reward);
        // Setup can run again for another reward; without this, one click would also run the
        // earlier action.
        rewardTooltipButton.RemoveAllListeners();
        rewardTooltipButton.Clicked += more ?? rewardTooltip.ShowTooltip;
    }
}
