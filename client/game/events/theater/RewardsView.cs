/*
 * Puts rewards into a fixed row of views and reveals them with a sequence. The sequence is held at
 * its first frame from OnStart until OpenPrize runs, which happens on a touch, at once if the
 * scene asks for it, or through an outside call.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>A row of rewards that are revealed by an animation.</summary>
public sealed class RewardsView : Component
{
    [Wired] private readonly RewardView[] rewardViews = [];
    [Wired] private readonly SequencePlayer playableDirector = null!;
    [Wired] private readonly Animator? animator;
    [Wired] private readonly bool shouldOpenPriceDirectly;

    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;

    private bool isOpened;

    public void SetRewards(IReadOnlyList<IReward> rewards)
    {
        if (rewards.Count > rewardViews.Length)
            ErrorTracking.Log($"Incorrect amount of reward views! Expected to be {rewards.Count}");
        // Goes through the views, not the rewards, so that spare views are hidden: two rewards in
        // three views hide the third. Rewards beyond the last view are logged above and not shown.
        foreach (var (index, view) in rewardViews.Index())
        {
            var info = index < rewards.Count ? rewardInfos.ConvertToRewardInfo(rewards[index]) : null;
            view.Node.SetActive(info is not null);
            if (info is null)
                continue;
            view.SetReward(info);
            view.SetTooltip(rewards[index]);
        }
    }

    [Callable]
    public void OpenPrize()
    {
        // Stops OnUpdate from starting the sequence again on later touches.
        isOpened = true;
        animator?.Machine = null;
        playableDirector.Play();
    }

    protected override void OnStart()
    {
        playableDirector.Position = 0;
        // Applies the state at position 0, so the row shows the start of the sequence while it
        // waits.
        playableDirector.Evaluate();
        playableDirector.Pause();
    }

    protected override void OnUpdate()
    {
        if (!isOpened && (shouldOpenPriceDirectly || IsTouched()))
            OpenPrize();
    }

    /// <summary>
    /// Looks at the first touch only, and only in the phase in which it begins. A finger still held
    /// down from before therefore does not open the prize.
    /// </summary>
    private bool IsTouched() => Stage.Get<InputState>().Touches is [{ Phase: TouchPhase.Began }, ..];
}
