/*
 * Shows one prize in the state it is given and lets the player claim it. The two public methods
 * differ only in the command they pass to the shared `Setup`, which sets the reward, checkmark,
 * frame, button and lock from the state. It sets them all on each call, so a view can be set up
 * again with another step.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>A prize, with a button to claim the prize.</summary>
public sealed class RoyalPassPrizeStepMediator : Component
{
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly AmountBenefitRewardContainer rewardView = null!;
    [Wired] private readonly Node claimedCheckmark = null!, reachedFrame = null!;
    [Wired] private readonly RoyalPassPrizeStepLockedComponent? lockedComponent;

    [Inject] private readonly IAmountBenefitRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ClaimNextGrandPrizeCommand claimNextGrandPrize = null!;
    [Inject] private readonly ClaimNextRoyalPrizeCommand claimNextRoyalPrize = null!;

    public void SetupRoyalPrize(RoyalPrizeStep step, RoyalPrizeStepState state, bool isReached) =>
        Setup(step, state, isReached, claimNextRoyalPrize);

    public void SetupGrandPrize(RoyalPrizeStep step, RoyalPrizeStepState state, bool isReached) =>
        Setup(step, state, isReached, claimNextGrandPrize);

    private void Setup(RoyalPrizeStep step, RoyalPrizeStepState state, bool isReached, Command claim)
    {
        rewardView.Setup(step.Reward, rewardInfos.ConvertToRewardInfoOrGift(step.Reward), Color.White);
        claimedCheckmark.SetActive(state == RoyalPrizeStepState.Claimed);
        // Only these two states show the button. A claimed prize has the checkmark instead, and a
        // locked one has neither.
        var isWaiting = state is RoyalPrizeStepState.NotClaimable or RoyalPrizeStepState.Claimable;
        // The frame marks a prize that has enough points but is still uncollected. It can appear
        // while the button is disabled, if the state is `NotClaimable`.
        reachedFrame.SetActive(isWaiting && isReached);
        claimButton.Node.SetActive(isWaiting);
        claimButton.SetButtonActive(state == RoyalPrizeStepState.Claimable);
        // Replaces the former listener, so repeated setups don't pile up claims. The command gets
        // no step: it claims the next prize of its kind, whichever view was clicked.
        claimButton.OverwriteOnClickListener(() =>
        {
            claimButton.SetButtonActive(false);
            claim.Execute();
        });
        lockedComponent?.SetLocked(state == RoyalPrizeStepState.Locked);
    }
}
