using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>One prize, with its button to claim it.</summary>
public sealed class RoyalPassPrizeStepMediator : Component
{
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly AmountBenefitRewardContainer rewardView = null!;
    [Wired] private readonly Node claimedCheckmark = null!;
    [Wired] private readonly RoyalPassPrizeStepLockedComponent? lockedComponent;

    [Inject] private readonly IAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ClaimNextGrandPrizeCommand claimNextGrandPrize = null!;
    [Inject] private readonly ClaimNextRoyalPrizeCommand claimNextRoyalPrize = null!;

    public void SetupRoyalPrize(RoyalPrizeStep step, RoyalPrizeStepState state) => Setup(step, state, claimNextRoyalPrize);

    public void SetupGrandPrize(RoyalPrizeStep step, RoyalPrizeStepState state) => Setup(step, state, claimNextGrandPrize);

    private void Setup(RoyalPrizeStep step, RoyalPrizeStepState state, Command claim)
    {
        rewardView.Setup(step.Reward, rewardInfos.ConvertToRewardInfoOrGift(step.Reward), Color.White);
        claimedCheckmark.SetActive(state == RoyalPrizeStepState.Claimed);
        claimButton.Node.SetActive(state is RoyalPrizeStepState.NotClaimable or RoyalPrizeStepState.Claimable);
        claimButton.SetButtonActive(state == RoyalPrizeStepState.Claimable);
        claimButton.OverwriteOnClickListener(() =>
        {
            claimButton.SetButtonActive(false);
            claim.Execute();
        });
        lockedComponent?.SetLocked(state == RoyalPrizeStepState.Locked);
    }
}
