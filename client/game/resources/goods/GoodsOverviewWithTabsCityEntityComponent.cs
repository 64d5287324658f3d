/*
 * Shows one row of goods at a time, chosen by tab. SetupUI rebuilds the tabs and selects row 0; a
 * click calls UpdateUI with the tab's row, which marks the tab, updates the decay tooltip and
 * header, and respawns the goods. The row index ties these together: row n stands for the category
 * whose numeric value is n + 1.
 */
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Goods;

public sealed class GoodsCategoryTabInfo
{
    public ResourceCategory Category { get; init; }

    public Sprite? TabHeaderSprite { get; init; }
}

/// <summary>Shows goods on tabs. There is one tab for each category of goods that the player has unlocked.</summary>
public sealed class GoodsOverviewWithTabsCityEntityComponent : AbstractGoodsOverviewCityEntityComponent
{
    [Wired] private readonly List<GoodsCategoryTabInfo> tabCategories = [];
    [Wired] private readonly Template emptyCellTemplate = null!, tabTemplate = null!;
    [Wired] private readonly DecayingGoodsTooltipMediator decayingGoodsTooltipMediator = null!;
    [Wired] private readonly Text header = null!;
    [Wired] private readonly Node container = null!, tabContainer = null!;

    private readonly List<GoodCategoryTabButtonView> tabs = [];
    private IResourceSetup? resourceSetup;
    /// <summary>
    /// Zero-based row on display, kept so that a refresh stays on it.
    /// </summary>
    private int currentRow;

    protected override void SetupUI(IResourceSetup setup)
    {
        resourceSetup = setup;
        tabs.ForEach(tab => tab.Node.DestroyNow());
        tabs.Clear();
        for (var row = 0; row < setup.ResourceRows.Count; row++)
            AddTab(row);
        // A single tab offers no choice, so the bar is hidden.
        tabContainer.SetActive(tabs.Count > 1);
        UpdateUI(0);
    }

    protected override void HandleNullTemplate(Node container) => emptyCellTemplate.Instantiate(container);

    /// <summary>
    /// Redraws only the selected row, because running Init again would jump back to the first one.
    /// The tabs aren't rebuilt, so a category unlocked in the meantime gets its tab at the next
    /// SetupUI.
    /// </summary>
    protected override void OnAmountsChanged() => UpdateUI(currentRow);

    private void AddTab(int row)
    {
        // Row 0 looks for category value 1, row 1 for value 2. A row without a match is reported
        // and gets no tab, while the other rows still get theirs.
        if (tabCategories.Find(info => (int)info.Category == row + 1) is not { } tab)
        {
            ErrorTracking.RecordException(
                "MissingTabInfoForGoodsDisplay", $"Missing tab info for good category index '{row}' InitializeTab");
            return;
        }

        // COMMON needs no unlocking, while sentient and ascended need at least one unlocked good.
        var isReached = tab.Category switch
        {
            ResourceCategory.COMMON => true,
            ResourceCategory.SENTIENT => GoodsInfos.GetUnlockedSentientGoodsInfo().Count > 0,
            ResourceCategory.ASCENDED => GoodsInfos.GetUnlockedAscendedGoodsInfo().Count > 0,
            _ => false,
        };
        if (!isReached)
            return;
        var button = tabTemplate.Instantiate<GoodCategoryTabButtonView>(tabContainer);
        button.Setup(UpdateUI, row, tab.TabHeaderSprite);
        tabs.Add(button);
    }

    private void UpdateUI(int row)
    {
        currentRow = row;
        // Compares Index and not the list position, since skipped rows leave gaps: if row 1 has no
        // tab, the tab of row 2 sits at position 1.
        tabs.ForEach(tab => tab.SetSelected(tab.Index == row));
        var category = (ResourceCategory)(row + 1);
        // A category without a resource set leaves the tooltip as it was.
        if (ResourceConfiguration.GetResourceSetId(category) is { } set)
            decayingGoodsTooltipMediator.UpdateCurrentSetId(set);
        header.Text = category switch
        {
            ResourceCategory.SENTIENT => this._("Sentient Goods"),
            ResourceCategory.ASCENDED => this._("Ascended Goods"),
            _ => this._("Standard Goods"),
        };
        SpawnResourceRow(resourceSetup!.ResourceRows[row], container);
    }
}
