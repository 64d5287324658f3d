/*
 * Fills the tooltip from a relic type and an optional boost. Init derives the boost state, which
 * decides what is visible: the source rows for an unlocked boost, the surplus of relics at the
 * maximum, or the number still missing below it. ShowSources then splits the total percentage into
 * one row for each source, which AddRow creates from the template.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Resources.Relics;

public sealed class RelicBoostTooltipRowView : Component
{
    [Wired] private readonly Text boostNameText = null!, boostPercentageText = null!;

    public void Show(string name, int percentage)
    {
        boostNameText.Text = name;
        boostPercentageText.Text = $"{percentage}%";
    }
}

/// <summary>Lists what contributes to a relic's production boost.</summary>
public sealed class RelicBoostTooltipMediator : TooltipContentWithParamMediator<RelicBoostTooltipParams>
{
    /// <summary>
    /// Passed as the building argument of the boost query. It has to match the value in
    /// RelicBoostsProvider, or ShowSources would subtract amounts that were not computed like the
    /// total.
    /// </summary>
    private const int NoBuilding = -1;

    /// <summary>
    /// These sources get rows of their own. Whatever else the total contains ends up in the relic
    /// row.
    /// </summary>
    private static readonly BoostCategory[] BOOSTS_AFFECTING_RELICS =
        [BoostCategory.ANCIENT_WONDER, BoostCategory.POTION_EFFECT, BoostCategory.BUILDERS_BONUS];

    [Wired] private readonly Text relicName = null!, relicDescription = null!, boostReduction = null!, boostIncrease = null!;
    [Wired] private readonly Image boostReductionRelic = null!, boostIncreaseRelic = null!;
    [Wired] private readonly Node boostRowContainer = null!, boostReductionContainer = null!, nextBoostContainer = null!;
    [Wired] private readonly Template boostRowTemplate = null!;
    [Inject] private readonly IResourceConfigurationModel configurations = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IBoostDataProvider boosts = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IProductionBoostConfigProvider levels = null!;

    public override void Init(RelicBoostTooltipParams param)
    {
        var (type, relicBoost) = param;
        var relic = configurations.GetResourceConfiguration(type);
        relicName.Text = relic?.Name ?? "";
        relicDescription.Text = relic?.Description ?? "";
        // A relic without a boost counts as locked. Because of the false, a boost that a panel
        // shows as upcoming is also just locked here.
        var state = relicBoost is null ? BoostState.LOCKED : BoostUtils.DetermineBoostState(relicBoost, false);
        boostReductionRelic.Sprite = boostIncreaseRelic.Sprite = sprites.GetSpriteForResource(type);
        // The relics beyond what the top level requires. The number can be negative below that
        // level, but its container is shown only for MAXOUT.
        boostReduction.Text = (resources.GetResourceByType(type) - BoostUtils.GetMaxBoostAmount(levels)).ToString();
        // The relics still missing for the next level: 8 needed and 3 collected give 5.
        boostIncrease.Text = ((relicBoost?.RelicsNeeded ?? 0) - (relicBoost?.RelicsCollected ?? 0)).AsFormattedAmount();
        boostRowContainer.SetActive(state != BoostState.LOCKED);
        boostReductionContainer.SetActive(state == BoostState.MAXOUT);
        nextBoostContainer.SetActive(state == BoostState.BOOSTED);
        if (relicBoost is not null)
            ShowSources(relicBoost);
    }

    private void ShowSources(RelicBoost relicBoost)
    {
        // A category that needs no feature passes the filter at once. The query uses a base amount
        // of 100, so each result can be read as a percentage.
        var others = BOOSTS_AFFECTING_RELICS
            .Where(category => category.UnlockedByFeature is not { } feature || features.IsFeatureUnlocked(feature))
            .Select(category => (category.Name, Amount: boosts.GetBoostedProductionAmountForCategory(
                relicBoost.Relic.GoodResourceType!, 100, category, NoBuilding)))
            .ToList();
        // The share of the relics is what remains of the total: 170 with 20, 10 and 0 from the
        // others leaves 140.
        AddRow(BoostCategory.RELIC.Name, relicBoost.BoostPercentage - others.Sum(source => source.Amount));
        others.ForEach(source => AddRow(source.Name, source.Amount));
    }

    private void AddRow(string name, int percentage) =>
        boostRowTemplate.Instantiate<RelicBoostTooltipRowView>(boostRowContainer).Show(name, percentage);
}
