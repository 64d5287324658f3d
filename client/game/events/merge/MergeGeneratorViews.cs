/*
 * Implements buttons that are each tied to one wired chest id. MergeGeneratorMediator calls Setup
 * with its click callback and then SetUnlocked whenever it works out the locks again. Both end in
 * the private UpdateText, which looks up the chest's cost and lets the subclass write the label,
 * so prices and amounts are renewed with each lock update.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Events.Merge;

/// <summary>A button that opens one certain chest.</summary>
public abstract class AbstractMergeGeneratorView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent generateButton = null!;
    [Wired] private readonly string chestId = "";

    [Inject] private readonly IChestsDataProvider chests = null!;

    public string ChestId => chestId;

    protected ButtonComponent GenerateButton => generateButton;

    public void Setup(Action<AbstractMergeGeneratorView> onGeneratorWasUsed)
    {
        // The view passes itself along, so that one callback can serve several buttons and read
        // the ChestId of the one clicked.
        generateButton.OverwriteOnClickListener(() => onGeneratorWasUsed(this));
        if (chests.GetChest(chestId) is { } chest)
            SetupTooltip(chest);
        UpdateText();
    }

    public void SetUnlocked(bool isUnlocked)
    {
        generateButton.SetButtonActive(isUnlocked);
        // Must follow SetButtonActive, because a chest without a cost turns the button off again,
        // even if isUnlocked is true.
        UpdateText();
    }

    protected abstract void SetupTooltip(ChestConfig chest);

    protected abstract void UpdateText(ChestCostConfig cost);

    private void UpdateText()
    {
        if (chests.GetChestCost(chestId) is { } cost)
        {
            UpdateText(cost);
            return;
        }

        // Without a cost there is no price to show, so the button loses its text and cannot be
        // used.
        generateButton.SetText("");
        generateButton.DeactivateButton();
    }
}

/// <summary>A button that makes a new piece. The player pays with the event's currency.</summary>
public sealed class MergeGeneratorView : AbstractMergeGeneratorView
{
    [Wired] private readonly SimpleWeightedRewardTooltipWithDescription tooltip = null!;

    [Inject] private readonly IWeightedRewardModelDataProvider weightedRewards = null!;

    protected override void SetupTooltip(ChestConfig chest)
    {
        // Without a reward pool there are no chances to list, so the tooltip is hidden.
        var pool = weightedRewards.GetRewardConfigByChestId(ChestId);
        tooltip.Node.SetActive(pool is not null);
        if (pool is not null)
            tooltip.SetParam(new(pool.RewardChances, chest.Name, chest.Description));
    }

    protected override void UpdateText(ChestCostConfig cost) =>
        GenerateButton.SetText($"{cost.Costs.GetValueFor(ResourceType.EVENT_CURRENCY)}");
}

/// <summary>A button that opens a chest, for which the player pays with the event's second currency.</summary>
public sealed class SupplyChestView : AbstractMergeGeneratorView
{
    [Wired] private readonly CanvasGroup canvasGroup = null!;
    [Wired] private readonly TextWithTitleTooltip tooltip = null!;
    [Wired] private readonly TextTooltip emptyTooltip = null!;
    [Wired] private readonly Text amountText = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IMergeLocalizationProvider texts = null!;

    protected override void SetupTooltip(ChestConfig chest)
    {
        tooltip.SetParam(new TextWithTitleTooltipParams(chest.Name, chest.Description));
        emptyTooltip.SetParam(texts.GetLocalizedText(MergeLocalizationProvider.EntryType.ToolTip_EmptySupplyChest));
    }

    /// <summary>
    /// Does not use the cost, but shows how much of the second currency the player owns. Whether
    /// that is enough for the chest is checked in MergeGeneratorMediator.
    /// </summary>
    protected override void UpdateText(ChestCostConfig cost)
    {
        GenerateButton.SetText(this._("Open"));
        var amount = resources.GetCurrentResource(ResourceType.EVENT_CURRENCY_2).Value;
        // At an amount of 0 the group is invisible and takes no clicks, while emptyTooltip is on.
        // From 1 upwards it is the other way round.
        canvasGroup.Alpha = amount < 1 ? 0 : 1;
        canvasGroup.BlocksRaycasts = amount > 0;
        emptyTooltip.Node.SetActive(amount < 1);
        amountText.Text = amount.AsTimesAmount();
    }
}
