/*
 * Draws two parts of an order slot, the required pieces and the customer. MergeGameOrderView
 * drives both: on each update it calls Show or Hide on its condition views, and either Setup or
 * SetupCooldown on its portrait view. Neither part listens to signals, so what they show is only
 * as fresh as the last call.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Events.Theater;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>Shows a piece that an order requires, and whether the board has it.</summary>
public sealed class MergeGameOrderConditionView : Component
{
    [Wired] private readonly ConfiguredTooltip tooltip = null!;
    [Wired] private readonly Node backgroundIndicator = null!, checkMark = null!;
    [Wired] private readonly Image image = null!;

    [Inject] private readonly IMergeEventSpriteResolver sprites = null!;
    [Inject] private readonly IChainsConfigDataProvider chains = null!;

    public void Show(ChestMergeableCondition condition, bool isFulfilled)
    {
        Node.SetActive(true);
        backgroundIndicator.SetActive(isFulfilled);
        checkMark.SetActive(isFulfilled);
        image.Sprite = sprites.GetMergeableSprite(condition.MergeableId);
        // A piece without a chain yields null. The tooltip is then hidden, so that a reused view
        // does not show the chain of an earlier piece.
        var chain = chains.GetChainForCell(condition.MergeableId);
        tooltip.Node.SetActive(chain is not null);
        if (chain is not null)
            tooltip.SetTooltipConfig(MergeChainTooltip.For(chain, condition.MergeableId));
    }

    public void Hide() => Node.SetActive(false);
}

/// <summary>Shows the customer of an order, and the progress points and possible rewards for completing the order.</summary>
public sealed class MergeGamePortraitView : Component
{
    [Wired] private readonly SimpleWeightedRewardTooltip rewardTooltip = null!;
    [Wired] private readonly Image portrait = null!;
    [Wired] private readonly Node cooldownPortrait = null!, paybackLabel = null!;
    [Wired] private readonly Text paybackAmount = null!;

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly ITheaterEventChestImagesProvider images = null!;
    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;

    private ChestConfig? currentChest;

    /// <summary>
    /// True until Setup has found a chest, and again after a Setup with an unknown chest id.
    /// SetupCooldown leaves the answer as it was.
    /// </summary>
    public bool HasNoChestData() => currentChest is null;

    public void Setup(MergeEventOrder order)
    {
        currentChest = chests.GetChest(order.ChestId);
        ShowCooldown(false);
        portrait.Sprite = images.GetChestImage(currentChest);
        // A chest without a payback reward shows 0.
        paybackAmount.Text = $"{currencyEvent.GetEventChestPaybackRewardById(order.ChestId)?.Value ?? 0}";
        if (currentChest is null)
            rewardTooltip.Enabled = false;
        else if (weightedRewards.GetRewardConfigByChestId(order.ChestId) is { } pool)
        {
            rewardTooltip.SetParam(new SimpleWeightedRewardTooltip.Parameter(pool.RewardChances, currentChest.Name));
            rewardTooltip.Enabled = true;
        }
    }

    /// <summary>
    /// Hides what belongs to a single order. Setup does not turn paybackLabel on again;
    /// MergeGameOrderView.UpdateUI activates the label wired to it once an order is offered.
    /// </summary>
    public void SetupCooldown()
    {
        ShowCooldown(true);
        paybackLabel.SetActive(false);
        rewardTooltip.Enabled = false;
    }

    private void ShowCooldown(bool isCooldown)
    {
        portrait.Node.SetActive(!isCooldown);
        cooldownPortrait.SetActive(isCooldown);
    }
}
