/*
 * Draws a level's rewards, glow, progress bar and number, and sends the player's choice of reward
 * to the claim command. SetData can be called repeatedly: it refreshes everything, but keeps the
 * reward views as long as the level's reward list is the same object. Each view gets its index in
 * that list, and this index travels through OnClaimReward to the server.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows one level of the season with its rewards.</summary>
public sealed class SeasonPassLaneLevelView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Template rewardView = null!;
    [Wired] private readonly Node rewardParent = null!, pickOnePopup = null!;
    [Wired] private readonly Node[] glowElements = [];
    [Wired] private readonly SeasonPassLaneLocalProgress? localProgress;
    [Wired] private readonly SeasonPassLevelIndicatorView levelIndicator = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly ClaimSeasonPassLevelRewardCommand claim = null!;

    /// <summary>
    /// The views stand in the order of the rewards in shown; the two fields have to change
    /// together.
    /// </summary>
    private readonly List<SeasonPassRewardView> rewardViews = [];
    private IReadOnlyList<IReward> shown = [];

    public void SetData(ISeasonPassLevel? level)
    {
        if (level is null)
        {
            ErrorTracking.Log("Tried initializing levelView without level.");
            return;
        }

        foreach (var glow in glowElements)
            glow.SetActive(seasonPass.IsSpecialLevel(level.Id));
        // There is a choice only with more than one reward. Asking for index 0 is enough, because
        // Claimable does not depend on the index.
        pickOnePopup.SetActive(
            level.Rewards.Count > 1 && seasonPass.GetRewardClaimState(level.Id, 0) == RewardClaimState.Claimable);
        ShowRewards(level);
        localProgress?.Setup(level);
        levelIndicator.DisplayLevel(level.Id);
    }

    // Creates new views only if the rewards have changed, because this method runs whenever any resource changes.
    private void ShowRewards(ISeasonPassLevel level)
    {
        if (!ReferenceEquals(shown, level.Rewards))
        {
            foreach (var view in rewardViews)
                view.Node.Destroy();
            rewardViews.Clear();
            rewardViews.AddRange(
                level.Rewards.Select(_ => Container.Instantiate<SeasonPassRewardView>(rewardView, rewardParent)));
            shown = level.Rewards;
        }

        // Runs for kept views too, since the claim state can change while the rewards stay the
        // same.
        foreach (var (index, view) in rewardViews.Index())
            view.Setup(level, index, OnClaimReward);
    }

    private void OnClaimReward(int level, int index)
    {
        // Locks all rewards of the level, not just the chosen one, before the request goes out,
        // since only one of them can be claimed.
        rewardViews.ForEach(view => view.Lock());
        claim.Execute(level, index);
    }
}
