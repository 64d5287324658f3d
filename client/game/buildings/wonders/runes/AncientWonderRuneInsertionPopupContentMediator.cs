/*
 * Lets the player insert runes, forge a rune from broken shards or pay for the missing shards, and
 * leads on to the upgrade, research and levels dialogs. UpdateUIWithData stores the config and the
 * shard type, then draws the parts that stay fixed while the window shows this wonder. UpdateView
 * redraws the rest from the current phase and stock. The buttons only execute commands; the view
 * catches up when a phase or resource signal calls UpdateView again.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Infos;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Wonders.Runes;

/// <summary>The window in which the player inserts a wonder's runes.</summary>
public sealed class AncientWonderRuneInsertionPopupContentMediator : AbstractContent<ICityEntityConfig>
{
    private const string RankingPoint = "rankingpoint";
    private const float RUNE_INSERTION_ACTIVE_ALPHA = 1, RUNE_INSERTION_INACTIVE_ALPHA = 0.5f;

    [Wired] private readonly Text levelLabel = null!, runeCountLabel = null!;
    [Wired] private readonly Image runeIcon = null!;
    [Wired] private readonly CanvasGroup runeGroup = null!;
    [Wired]
    private readonly ButtonComponent insertRuneButton = null!, payBrokenShardsButton = null!, useBrokenShardsButton = null!,
        levelsButton = null!, upgradeButton = null!, researchButton = null!;
    [Wired] private readonly RuneCircleMediator runeCircleMediator = null!;
    [Wired] private readonly TextTooltip ancientWonderInfoTooltip = null!;
    [Wired] private readonly Template buildingInfoRowViewTemplate = null!;
    [Wired] private readonly Node benefitsContainer = null!;
    [Wired]
    private readonly Node brokenShardsContainer = null!, allRunesCompleteContainer = null!,
        allRunesCompleteUpgradeContainer = null!, unlockTechnologyContainer = null!, investKpContainer = null!;
    [Wired] private readonly BrokenShardsMediator brokenShardsMediator = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly ICityResearchDataProvider research = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IBuildingInfosDataProvider buildingInfos = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly InsertRuneCommand insertRune = null!;
    [Inject] private readonly UseBrokenShardsCommand useBrokenShards = null!;
    [Inject] private readonly PayBrokenShardsCommand payBrokenShards = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Set by UpdateUIWithData. Phase and Wonder dereference it, so they must not be read before
    /// then.
    /// </summary>
    private ICityEntityConfig? config;
    /// <summary>
    /// Remains null when no shard type could be found, which makes UpdateView do nothing.
    /// </summary>
    private ResourceType? resourceType;

    private IPhase? Phase => wonders.GetPhase(config!.BaseEntityName);

    private ICityEntity? Wonder => wonders.GetExistingAncientWonder(config!);

    /// <summary>
    /// Clamped at 0, so a stock above the maximum does not give a negative count. Three shards
    /// short of the maximum gives 3; two above it gives 0.
    /// </summary>
    private int MissingShards =>
        Math.Max(0, AncientWonderConstants.MAX_BROKEN_SHARDS - resources.GetResourceByType(ResourceType.BROKEN_SHARDS));

    private int MissingShardsPrice => premiumCosts.GetPayBrokenShardsCosts(MissingShards);

    protected override void UpdateUIWithData(ICityEntityConfig data)
    {
        config = data;
        var isResearched = research.IsEntityResearched(data);
        // A researched wonder takes its shard type from its phase. Before research the type is
        // derived from the base name instead, so the window also works for a wonder that is still
        // locked.
        resourceType = isResearched ? Phase?.ShardResourceType : ResourceType.GetRuneShardResourceType(data.BaseEntityName);
        if (resourceType is null)
        {
            ErrorTracking.RecordException(
                "AncientWonderRunInsertionNoPhase",
                $"When opening the AncientWonderRuneInsertionPopupContentMediator for {data.BaseEntityName} there was no phase provided.");
            Close();
            return;
        }

        SetWindowTitle(data.Name);
        ancientWonderInfoTooltip.SetParam(data.Description);
        runeCircleMediator.Initialize(data.BaseEntityName);
        levelsButton.Node.SetActive(wonders.ShouldShowAncientWonderHelp());
        // A built wonder shows what its next level will bring, or its current level if there is no
        // higher one. A wonder at level 4 shows level 5. An unbuilt wonder shows the config that
        // was passed in.
        ShowBenefits(
            Wonder is { } built ? configs.GetCityEntityForNextLevel(built.CityEntityConfig) ?? built.CityEntityConfig : data);
        UpdateView();
    }

    protected override void OnStart()
    {
        insertRuneButton.AddOnClickListener(() =>
        {
            // Deactivated before the command runs, so a second click cannot send another insertion
            // while the first is pending. UpdateView activates the button again if runes can still
            // be inserted and shards are left.
            SetInsertButtonActive(false);
            insertRune.Execute(config!);
        });
        useBrokenShardsButton.AddOnClickListener(() =>
        {
            // As with inserting, the button is blocked first and comes back with the next
            // UpdateView.
            useBrokenShardsButton.DeactivateButton();
            useBrokenShards.Execute(config!);
            brokenShardsMediator.ShowForgeBrokenShardsAnimation();
        });
        // The price is calculated at the moment of the click, from the stock at that time. The
        // command runs only as the callback of the premium handler.
        payBrokenShardsButton.AddOnClickListener(() =>
            premiumHandler.Spend(MissingShardsPrice, () => payBrokenShards.Execute(config!)));
        upgradeButton.AddOnClickListener(() => OpenWonder(DialogConstants.AncientWonderUpgrade));
        researchButton.AddOnClickListener(() => OpenWonder(DialogConstants.AncientWonderOwnResearch));
        levelsButton.AddOnClickListener(() =>
        {
            if (wonders.GetAncientWonderByBaseName(config!.BaseEntityName) is { } first)
                openDialog.Execute(
                    DialogConstants.AncientWonderLevels,
                    new FakeCityEntity(Wonder?.CityEntityConfig ?? first, GridPosition.UnsetPosition));
        });
    }

    [Inject]
    private void Initialize(PhaseUpdatedSignal phaseUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        // Signals can arrive before the window has data, hence the null checks on the config in
        // both subscriptions. Phase updates of other wonders are skipped.
        Subscribe(phaseUpdated, baseName =>
        {
            if (baseName == config?.BaseEntityName)
                UpdateView();
        });
        Subscribe(resourcesUpdated, _ =>
        {
            if (config is not null)
                UpdateView();
        });
    }

    private void OpenWonder(Dialog tab)
    {
        // Does nothing while the wonder is not built, since the dialog needs the real entity.
        if (Wonder is { } wonder)
            openDialog.Execute(DialogConstants.CityEntityAncientWonder, wonder, tab);
    }

    private void ShowBenefits(ICityEntityConfig level)
    {
        levelLabel.Text = $"{level.Level}";
        benefitsContainer.RemoveAllChildren();
        // The index counts the skipped rows too. If the second of three rows is hidden, the views
        // receive 0 and 2.
        foreach (var (index, row) in buildingInfos.GetBuildingInfosForEntityConfig(level, shouldShowUpgradeInfo: false).Index())
        {
            if (row.ShouldBeShown() && row.GetResourceType()?.ToString() != RankingPoint)
                Container.Instantiate<BuildingInfoRowView>(buildingInfoRowViewTemplate, benefitsContainer)
                    .SetBuildingInfo(row, index);
        }
    }

    private void UpdateView()
    {
        // Signals can still arrive after UpdateUIWithData has failed to find a shard type and
        // closed the window; the config is already set by then.
        if (resourceType is null)
            return;
        var shards = resources.GetResourceByType(resourceType);
        runeCountLabel.Text = shards.AsTimesAmount();
        runeIcon.Sprite = sprites.GetSpriteForResource(resourceType);
        useBrokenShardsButton.SetIcon(runeIcon.Sprite);
        // Once the wonder is being built or upgraded in its research phase, there is nothing left
        // to insert, so the window closes itself.
        if (Phase is IResearchPhase && Wonder?.IsInConstructionOrUpgrading() == true)
        {
            Close();
            return;
        }

        // False for a null phase, for a phase of another kind and once the maximum number of runes
        // is reached.
        var isInsertable = Phase is IRunesPhase { NumInsertedRunes: < AncientWonderConstants.MAX_RUNES };
        // The cases are tested in order. Runes still to insert show the broken shards; a full
        // circle shows the build or the upgrade container, depending on whether the wonder exists;
        // a research phase shows the knowledge point container. Without a phase, the technology is
        // still to be unlocked.
        ShowOnly(
            isInsertable ? brokenShardsContainer
            : Phase is IRunesPhase ? Wonder is null ? allRunesCompleteContainer : allRunesCompleteUpgradeContainer
            : Phase is IResearchPhase ? investKpContainer
            : unlockTechnologyContainer);
        // The use and pay buttons exclude each other: with no shards missing the player can forge,
        // otherwise only pay.
        useBrokenShardsButton.Node.SetActive(MissingShards == 0);
        useBrokenShardsButton.SetButtonActive(isInsertable);
        payBrokenShardsButton.Node.SetActive(MissingShards > 0);
        payBrokenShardsButton.SetText(MissingShardsPrice.AsFormattedPremiumAmount());
        SetInsertButtonActive(isInsertable && shards > 0);
    }

    private void ShowOnly(Node shown)
    {
        // Each container that UpdateView can choose must be in this list, otherwise it would never
        // be switched on or off.
        foreach (var container in (Node[])[
            brokenShardsContainer, allRunesCompleteContainer, allRunesCompleteUpgradeContainer, unlockTechnologyContainer,
                investKpContainer])
            container.SetActive(container == shown);
    }

    private void SetInsertButtonActive(bool isActive)
    {
        insertRuneButton.SetButtonActive(isActive);
        runeGroup.Alpha = isActive ? RUNE_INSERTION_ACTIVE_ALPHA : RUNE_INSERTION_INACTIVE_ALPHA;
    }
}
