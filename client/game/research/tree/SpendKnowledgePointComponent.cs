/*
 * Offers one point, as many points as possible, premium currency or a video ad to advance the
 * technology given to SetTechnology. Spend and SpendPremium block the buttons through
 * SetResearchBlocking, send a command with this object as callback, and OnSuccess or OnError
 * unblocks them. Signals about the technology or the player's knowledge points call SetTechnology
 * again, which recalculates labels and button states.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>The buttons with which the player adds knowledge points to a technology.</summary>
public sealed class SpendKnowledgePointComponent : SceneObjectWithSignalSubscriber, IRequestCallback
{
    /// <summary>
    /// Smallest amount that can be spent, and also the lower limit for the spendMax label and for
    /// the amount that is priced.
    /// </summary>
    private const int MINIMUM_RESEARCH_AMOUNT = 1;
    private const string COMPONENT_NAME = "Spend Max";

    [Wired] private readonly ButtonComponent spendOne = null!, spendMax = null!, spendPremium = null!, videoAd = null!;
    [Wired] private readonly LayoutElement videoAdLayout = null!;
    [Wired] private readonly int hasCreditsWidth, hasNoCreditsWidth;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly TechTreeResearchTechnologyCommand research = null!;
    [Inject] private readonly TechTreeInstantResearchTechnologyCommand researchInstantly = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// Null until SetTechnology is called; until then UpdateButtons and Spend do nothing.
    /// </summary>
    private ITechTreeTechnology? tech;
    private bool isWaitingForResponse;

    private int Missing =>
        tech is null ? 0 : tech.TechTreeTechnologyConfig.MaxKnowledgePoints - tech.Progress.CurrentKnowledgePoints;

    /// <summary>
    /// Limited by both the technology and the player: with 7 of 10 points researched and 2 points
    /// owned, 3 are missing and 2 can be spent. It is 0 if nothing is missing or no points are
    /// owned.
    /// </summary>
    private int MaximumToSpend => Math.Min(Missing, tree.GetCurrentKnowledgePoints());

    /// <summary>
    /// Prices all missing points without deducting the points the player owns. A completed
    /// technology is priced as if 1 point were missing.
    /// </summary>
    private int PremiumPrice => premiumCosts.BuyKnowledgePointsCosts(Math.Max(Missing, MINIMUM_RESEARCH_AMOUNT));

    public void SetTechnology(ITechTreeTechnology technology)
    {
        tech = technology;
        UpdateButtons();
    }

    public void SetResearchBlocking(bool isBlocked)
    {
        // Must be set before UpdateButtons, which reads it.
        isWaitingForResponse = isBlocked;
        UpdateButtons();
    }

    public void UpdateButtons()
    {
        if (tech is null)
            return;
        var canSpend = MaximumToSpend >= MINIMUM_RESEARCH_AMOUNT && !isWaitingForResponse;
        spendOne.SetButtonActive(canSpend);
        spendMax.SetButtonActive(canSpend);
        // Shows 1 rather than 0 when nothing can be spent; the button is inactive then.
        spendMax.SetText($"{Math.Max(MaximumToSpend, MINIMUM_RESEARCH_AMOUNT)}");
        spendPremium.SetText(PremiumPrice.AsFormattedPremiumAmount());
        spendPremium.SetButtonActive(!isWaitingForResponse);
        UpdateVideoAdButton();
    }

    public void OnSuccess() => SetResearchBlocking(false);

    public void OnError(IError error) => SetResearchBlocking(false);

    protected override void OnWake()
    {
        if (BuildDefines.IsNewUIAutomationActive)
            spendMax.Node.Name = COMPONENT_NAME;
        spendOne.AddOnClickListener(() => Spend(MINIMUM_RESEARCH_AMOUNT));
        // The amount is worked out at the time of the click, so it follows changes in points and
        // progress.
        spendMax.AddOnClickListener(() => Spend(MaximumToSpend));
        spendPremium.AddOnClickListener(SpendPremium);
    }

    [Inject]
    private void Initialize(
        TechTreeTechnologyUpdatedSignal updated, ResourcesUpdateSignal resourcesUpdated,
        VideoAdCreditsChangedSignal creditsChanged)
    {
        Subscribe(updated, technology =>
        {
            if (technology.Id == tech?.Id)
                SetTechnology(technology);
        });
        Subscribe(resourcesUpdated, changed =>
        {
            if (changed.Contains(ResourceType.KNOWLEDGE_POINTS) && tree.GetTechnologyWithId(tech?.Id) is { } current)
                SetTechnology(current);
        });
        Subscribe(creditsChanged, UpdateVideoAdButton);
    }

    private void Spend(int knowledgePoints)
    {
        // Checked here as well as in the button states, since MaximumToSpend can be 0 by the time
        // of the click.
        if (isWaitingForResponse || tech is null || knowledgePoints < MINIMUM_RESEARCH_AMOUNT)
            return;
        // Blocks before sending, so that a reply arriving during Execute is not overridden by a
        // late block.
        SetResearchBlocking(true);
        research.Execute(tech, knowledgePoints, this);
    }

    /// <summary>
    /// Blocking starts inside the action, not on the click. If the handler does not run the action,
    /// the buttons remain usable.
    /// </summary>
    private void SpendPremium() => premiumHandler.Spend(PremiumPrice, () =>
    {
        if (tech is null)
            return;
        SetResearchBlocking(true);
        researchInstantly.Execute(tech, this);
    });

    private void UpdateVideoAdButton()
    {
        var isShown = videoAds.ShouldShowVideoAdFeature();
        videoAd.Node.SetActive(isShown);
        if (!isShown)
            return;
        var hasCredits = videoAds.HasCreditsLeft(VideoAdFeature.ResearchKp);
        videoAdLayout.PreferredWidth = hasCredits ? hasCreditsWidth : hasNoCreditsWidth;
        // Overwrites the listener because this method runs on every refresh; adding one each time
        // would open the dialog several times per click. The technology is read at the time of the
        // click.
        videoAd.OverwriteOnClickListener(() => openDialog.Execute(DialogConstants.WatchResearchKpVideoAd, tech!.Id));
        if (!hasCredits)
            return;
        videoAd.SetText("");
        videoAd.SetTextActive(false);
    }
}
