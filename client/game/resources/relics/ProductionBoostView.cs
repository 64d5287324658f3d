/*
 * Switches one view between its unlocked, upcoming, locked and placeholder looks.
 * UpdateProductionBoosts and UpdateUnknownProductionBoost fill in the content for a BoostState and
 * end in ShowState, which turns the nodes on or off, so the same view can be updated again for
 * another state. The relic's picture and count are separate, and callers set them with
 * DisplayRelicsInfo. ProductionBoostPanelView first gives its views the placeholder look and then
 * overrides those that have a boost, while RelicTooltipContent uses a single view.
 */
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Resources.Relics;

/// <summary>Shows how much the production of a good is boosted.</summary>
public sealed class ProductionBoostView : Component
{
    /// <summary>
    /// The chapters for quality 1 of each category. Higher qualities count on from here.
    /// </summary>
    private const int FirstSentientChapter = 12, FirstAscendedChapter = 18;

    [Wired] private readonly Node lockedContainer = null!, unlockedContainer = null!, lockedIconContainer = null!;
    [Wired] private readonly Node unlocksText = null!, relicInfoContainer = null!;
    [Wired] private readonly Node lockedGoodBackground = null!, lockedRelicBackground = null!;
    [Wired] private readonly Text boostDescription = null!, boostedAmount = null!, relicProgressDescription = null!;
    [Wired] private readonly Text relicAmount = null!;
    [Wired] private readonly Image lockedGoodIcon = null!, unlockedGoodIcon = null!, chapterImage = null!;
    [Wired] private readonly Image progressBarRelicIcon = null!, relicImage = null!;
    [Wired] private readonly ProgressBar relicProgress = null!;
    /// <summary>
    /// Optional, so ShowState checks it for null.
    /// </summary>
    [Wired] private readonly Node? maxBoostParticles;
    [Wired] private readonly RelicBoostTooltip relicBoostTooltip = null!;

    /// <summary>One node for each <see cref="ResourceCategory"/> except <c>NONE</c>, in the order of the enum.</summary>
    [Wired] private readonly Node[] goodBackgrounds = [], relicBackgrounds = [], relicBoostIcons = [];

    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly ITechnologySectionSpriteProvider chapters = null!;
    [Inject] private readonly IProductionBoostConfigProvider levels = null!;

    /// <summary>
    /// A true isUpcoming outranks the state of the relic itself, so callers pass it only for a
    /// relic that is not boosting yet.
    /// </summary>
    public void UpdateProductionBoosts(RelicBoost relicBoost, bool isUpcoming, bool shouldDisplayTooltip)
    {
        var relic = relicBoost.Relic;
        var state = BoostUtils.DetermineBoostState(relicBoost, isUpcoming);
        SetTooltip(relic.RelicResourceType, relicBoost, shouldDisplayTooltip);
        // Both icons get the sprite, because ShowState decides later which of the two containers
        // is visible.
        lockedGoodIcon.Sprite = unlockedGoodIcon.Sprite = sprites.GetSpriteForResource(relic.GoodResourceType);
        if (state is BoostState.BOOSTED or BoostState.MAXOUT)
        {
            boostedAmount.Text = $"{relicBoost.BoostPercentage}%";
            ShowProgress(relicBoost, state == BoostState.MAXOUT);
        }
        else if (state == BoostState.UPCOMING)
        {
            // The switch binds tighter than the plus, so it yields an offset that is added to the
            // quality. A sentient relic of quality 2 gives 2 + 11 = 13, an ascended one of quality
            // 1 gives 1 + 17 = 18, and a common one of quality 3 stays at 3.
            chapterImage.Sprite = chapters.GetSmallSpriteForSection(relic.Quality + relic.ResourceCategory switch
            {
                ResourceCategory.SENTIENT => FirstSentientChapter - 1,
                ResourceCategory.ASCENDED => FirstAscendedChapter - 1,
                _ => 0,
            });
        }

        ShowState(state, relic.ResourceCategory);
    }

    /// <summary>
    /// The null boost makes RelicBoostTooltipMediator treat the relic as locked, so its tooltip
    /// hides the boost rows and amounts.
    /// </summary>
    public void UpdateUnknownProductionBoost(ResourceType relicType, bool shouldDisplayTooltip)
    {
        SetTooltip(relicType, null, shouldDisplayTooltip);
        ShowState(BoostState.UNDEFINED, ResourceCategory.NONE);
    }

    public void DisplayRelicsInfo(bool isVisible, ResourceType relicType, RelicBoost? relicBoost)
    {
        relicInfoContainer.SetActive(isVisible);
        if (!isVisible)
            return;
        relicImage.Sprite = sprites.GetSpriteForResource(relicType);
        relicAmount.Text = resources.GetResourceByType(relicType).ToString();
        // A missing boost or a relic that is not boosting yet counts as NONE, which leaves no
        // boost icon visible.
        ShowOnly(
            relicBoostIcons, relicBoost?.Relic is { IsBoostingProduction: true } relic
            ? relic.ResourceCategory : ResourceCategory.NONE);
    }

    /// <summary>
    /// The node at index 0 stands for the enum value 1, so a category with the value 2 activates
    /// just the second node. NONE has no node, so passing it hides them all.
    /// </summary>
    private static void ShowOnly(Node[] nodes, ResourceCategory category)
    {
        foreach (var (index, node) in nodes.Index())
            node.SetActive(index + 1 == (int)category);
    }

    private void SetTooltip(ResourceType relicType, RelicBoost? relicBoost, bool isShown)
    {
        relicBoostTooltip.ShouldDisplayTooltip(isShown);
        relicBoostTooltip.SetParam(new RelicBoostTooltipParams(relicType, relicBoost));
    }

    /// <summary>
    /// At the highest level RelicsNeeded is 0, so the bar is set to 1 of 1 to appear full, and the
    /// text shows the surplus: 130 relics with a top requirement of 100 give "30 / 0". Below that
    /// level, 3 collected of 8 needed fill the bar to 3 of 8 and give "3 / 8".
    /// </summary>
    private void ShowProgress(RelicBoost relicBoost, bool isMaximum)
    {
        var type = relicBoost.Relic.RelicResourceType;
        progressBarRelicIcon.Sprite = sprites.GetSpriteForResource(type);
        relicProgress.MaxValue = isMaximum ? 1 : relicBoost.RelicsNeeded;
        relicProgress.Value = isMaximum ? 1 : relicBoost.RelicsCollected;
        relicProgressDescription.Text = isMaximum
            ? $"{resources.GetResourceByType(type) - BoostUtils.GetMaxBoostAmount(levels)} / 0"
            : $"{relicBoost.RelicsCollected} / {relicBoost.RelicsNeeded}";
    }

    /// <summary>
    /// UPCOMING uses the locked container, but unlike LOCKED it keeps the description and adds the
    /// chapter image and the unlock text. A category without a description hides that text in every
    /// state.
    /// </summary>
    private void ShowState(BoostState state, ResourceCategory category)
    {
        var isUnlocked = state is BoostState.BOOSTED or BoostState.MAXOUT;
        var description = category switch
        {
            ResourceCategory.COMMON => this._("Standard Boost:"),
            ResourceCategory.SENTIENT => this._("Sentient Boost:"),
            ResourceCategory.ASCENDED => this._("Ascended Boost:"),
            _ => null,
        };
        unlockedContainer.SetActive(isUnlocked);
        lockedContainer.SetActive(!isUnlocked);
        boostDescription.Text = description ?? "";
        boostDescription.Node.SetActive(description is not null && state is not (BoostState.LOCKED or BoostState.UNDEFINED));
        maxBoostParticles?.SetActive(state == BoostState.MAXOUT);
        unlocksText.SetActive(state == BoostState.UPCOMING);
        chapterImage.Node.SetActive(state == BoostState.UPCOMING);
        lockedIconContainer.SetActive(state == BoostState.UPCOMING);
        // The backgrounds by category belong to unlocked boosts only. For the other states NONE
        // clears them, and the locked backgrounds below take their place.
        ShowOnly(goodBackgrounds, isUnlocked ? category : ResourceCategory.NONE);
        ShowOnly(relicBackgrounds, isUnlocked ? category : ResourceCategory.NONE);
        lockedGoodBackground.SetActive(!isUnlocked);
        lockedRelicBackground.SetActive(!isUnlocked);
    }
}
