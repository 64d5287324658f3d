/*
 * Draws one reward of a level according to its claim state and reports taps through a callback.
 * Setup fills in the amount and icon, lets ShowElements switch the decorations, and then binds the
 * button to this level and reward index. The view does not claim anything itself: the callback's
 * owner does, and can call Lock to switch the button off until the next Setup.
 */
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>One reward of a season pass level, with a button to claim the reward.</summary>
public sealed class SeasonPassRewardView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly DesaturateShaderGroup? desaturateShaderGroup;
    [Wired] private readonly Node? claimedCheckmark, claimButtonParent, seasonPassCrown, lockIcon;
    [Wired] private readonly ButtonComponent claimButton = null!;
    [Wired] private readonly AmountBenefitRewardContainer amountBenefitRewardContainer = null!;

    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    /// <param name="onTapButton">Called when the player claims the reward, with the level's id and the reward's index.</param>
    public void Setup(ISeasonPassLevel level, int rewardIndex, Action<int, int>? onTapButton)
    {
        var reward = level.Rewards[rewardIndex];
        amountBenefitRewardContainer.Setup(reward, rewardInfos.ConvertToRewardInfoOrGift(reward), Color.White);
        ShowElements(level, seasonPass.GetRewardClaimState(level.Id, rewardIndex));
        claimButton.Node.Name = $"ClaimButton_{level.Id}_{rewardIndex}";
        claimButton.SetButtonActive(true);
        // Replaces the earlier listener, so a view that is set up again for another level does not
        // also report the old one.
        claimButton.OverwriteOnClickListener(() => onTapButton?.Invoke(level.Id, rewardIndex));
    }

    public void Lock() => claimButton.SetButtonActive(false);

    private void ShowElements(ISeasonPassLevel level, RewardClaimState state)
    {
        // The provider knows no such level or reward, so the view is hidden rather than shown with
        // a misleading state.
        if (state == RewardClaimState.Undefined)
        {
            ErrorTracking.RecordException(
                "SeasonPassRewardInvalid",
                $"The level {level.Id} is not defined in season: {seasonPass.GetActiveSeason()?.Name}");
            Node.SetActive(false);
            return;
        }

        // The lock stands only for a missing pass. If the player owns the pass but has not reached
        // the level, the reward is grey and keeps its crown, but shows no lock.
        var isLocked = level.RequiresPass && state == RewardClaimState.Unavailable && !seasonPass.HasSeasonPass();
        seasonPassCrown?.SetActive(level.RequiresPass);
        claimedCheckmark?.SetActive(state == RewardClaimState.ClaimedThis);
        lockIcon?.SetActive(isLocked);
        desaturateShaderGroup?.Desaturate(state is RewardClaimState.ClaimedOther or RewardClaimState.Unavailable);
        claimButtonParent?.SetActive(state == RewardClaimState.Claimable);
    }
}
