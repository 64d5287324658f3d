/*
 * Connects the chest view to the crafting data and the collect command. The first data, whether
 * present at start or brought by a signal, sets up the view once, and later updates only move the
 * bar. A click shows the spinner and requests the rewards; the collected signal hides the spinner
 * and starts the opening animation. When that animation ends, its callback sets the bar to the
 * current progress and renews the tooltip. Setup must supply the spinner before the player can
 * collect.
 */
using Tessary.Api.Records;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class CraftingPaybackMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly CraftingPaybackView view = null!;
    [Wired] private readonly SimpleWeightedRewardTooltip rewardsTooltip = null!;
    [Wired] private readonly Template flyingBlimpTemplate = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly CollectChestCommand collectChest = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory largeInfos = null!;
    [Inject] private readonly IBasicRewardInfoFactory basicInfos = null!;
    [Inject] private readonly IRewardVOConverter converter = null!;
    [Inject] private readonly UIFlyingBlimpCommand fly = null!;

    private BlockingSpinner loadingBlocker = null!;
    private bool isInitialized;

    public void Setup(BlockingSpinner blocker) => loadingBlocker = blocker;

    public void UpdateProgress() => view.SetProgress(crafting.GetPaybackProgress(), isAnimated: true);

    /// <summary>Called by the chest's animation.</summary>
    [Callable]
    public void PaybackChestCollectAnimationFinished()
    {
        view.SetProgress(crafting.GetPaybackProgress(), isAnimated: false);
        SetupTooltip();
    }

    protected override void OnStart()
    {
        if (crafting.HasCraftingData)
            OnDataUpdated();
    }

    protected override void OnUpdate()
    {
        // Only the first touch is examined, and only in the frame in which it ends, so lifting the
        // finger skips the animation.
        if (view.IsPlayingCollectAnimation() && Stage.Get<InputState>().Touches is [{ Phase: TouchPhase.Ended }, ..])
            view.CancelCollectAnimation();
    }

    [Inject]
    private void Initialize(CraftingChestRewardsCollectedSignal collected, CraftDataUpdatedSignal dataUpdated)
    {
        Subscribe(collected, OnCollected);
        Subscribe(dataUpdated, OnDataUpdated);
    }

    /// <summary>
    /// After the setup, a progress of 0 is not passed on here. Emptying the bar is left to
    /// PaybackChestCollectAnimationFinished, so a reset in the data does not empty the chest early.
    /// </summary>
    private void OnDataUpdated()
    {
        if (isInitialized)
        {
            // The bar stays full until the chest's opening animation has ended.
            if (crafting.GetPaybackProgress() > 0 && !view.IsPlayingCollectAnimation())
                UpdateProgress();
            return;
        }

        // Guards the click handler below: adding it again would run the collect command twice for
        // one click.
        isInitialized = true;
        view.CollectAction += () =>
        {
            loadingBlocker.Show();
            collectChest.Execute();
        };
        view.SetCompletedText(this._("Done"));
        // The maximum comes first, because SetProgress compares the amount with it to decide
        // whether the chest is full.
        view.SetTarget(crafting.GetRequiredPayback());
        view.SetProgress(crafting.GetPaybackProgress(), isAnimated: false);
        SetupTooltip();
    }

    private void SetupTooltip() => rewardsTooltip.SetParam(
        new SimpleWeightedRewardTooltip.Parameter(crafting.GetPaybackRewardChances(), this._("CRAFTING|Mystical Object")));

    private void OnCollected(List<RewardVO> records)
    {
        // The spinner is released before the check for an empty list, so a result without rewards
        // does not leave the window blocked.
        loadingBlocker.Hide();
        if (records.Count == 0)
            return;
        var rewards = converter.ConvertRewards(records);
        // Only the first catalyst reward flies off as a blimp. It is removed before the rest is
        // shown, or it would appear twice: three rewards with one catalyst give one blimp and two
        // reward views.
        if (rewards.Find(IsCatalyst) is { } catalyst)
        {
            var info = basicInfos.ConvertToRewardInfo(catalyst);
            fly.Execute(
                new UIFlyingBlimpParameter(flyingBlimpTemplate, view.GetChestRect()) { BlimpText = info?.GetLowerText() });
            rewards.Remove(catalyst);
        }

        view.PlayCollectAnimation(largeInfos.ConvertToRewardInfos(rewards));
    }

    /// <summary>
    /// Looks at the resources that the reward yields, not at its class.
    /// </summary>
    private static bool IsCatalyst(IReward reward) => new SimpleResourcesRewardReceiver().ParseReward(reward)
        .Ids.Contains(ResourceType.COMBINING_CATALYST_CURRENCY);
}
