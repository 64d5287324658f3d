/*
 * Fills, slides and refreshes the panel for the technology that viewModel holds as selected.
 * InitWithParam stores the selection and fills the panel, then Show slides it in and Hide slides
 * it out. Signals about technologies and knowledge points lead to UpdateWindow, while dialog
 * signals switch the node off and on. A click on the finish button hands Finish to
 * TechnologyPayment; Finish blocks the button until OnSuccess or OnError arrives. The close button
 * and GoBack go through IResearchManager, which calls Hide here.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Research.Tree;

public interface IResearchWindowMediator
{
    void InitWithParam(ITechTreeTechnology technology);

    void Show();

    void Hide();
}

/// <summary>The panel of the selected technology: its costs, its rewards, and buttons to research and unlock it.</summary>
public sealed class ResearchWindowMediator
    : SceneObjectWithSignalSubscriber, IResearchWindowMediator, IRequestCallback, IBackHandler
{
    private const int LayerOrder = 4750;
    /// <summary>
    /// Node name set only while UI automation is active; it is not the button's label.
    /// </summary>
    private const string FinishButtonName = "Finish Research";

    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly DesaturateShaderGroup iconGroup = null!;
    [Wired] private readonly Text title = null!;
    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly SpendKnowledgePointComponent spendKnowledgePoints = null!;
    [Wired] private readonly Node done = null!, spending = null!, locked = null!, container = null!;
    [Wired] private readonly ResourceContainerView costs = null!;
    [Wired] private readonly ButtonComponent finishButton = null!;
    [Wired] private readonly Sprite premiumIcon = null!, paidProgress = null!, defaultProgress = null!;
    [Wired] private readonly Canvas canvas = null!;
    [Wired] private readonly ResearchRewardsContainerView rewards = null!;
    [Wired] private readonly TextTooltip descriptionTooltip = null!;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeViewModel viewModel = null!;
    [Inject] private readonly ITechTreeSpriteResolver sprites = null!;
    [Inject] private readonly IResearchManager researchManager = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly IResearchRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly TechnologyPayment payment = null!;
    [Inject] private readonly GetCauldronPotionEffectsCommand getPotionEffects = null!;
    [Inject] private readonly RedownloadAndApplyStaticDataCommand reapplyStaticData = null!;
    [Inject] private readonly VideoAdButtonVisibilityChangedSignal.Trigger videoAdButtonVisibility = null!;

    /// <summary>
    /// The latest slide, which stays here after it has ended. It is null until the panel first
    /// moves.
    /// </summary>
    private Sequence? sliding;
    /// <summary>
    /// isShown flips when a slide starts, not when it ends, so Hide works in the middle of sliding
    /// in. isWaitingForResponse belongs to the whole panel, so it also blocks the finish button of
    /// another technology opened before the reply.
    /// </summary>
    private bool isShown, isWaitingForResponse;
    private float containerWidth;

    /// <summary>How many seconds the panel takes to slide in or out.</summary>
    public float AnimationSpeed { get; set; } = 0.3f;

    /// <summary>
    /// How many pixels of the open panel stay outside the screen. A negative value leaves a gap between panel and screen edge.
    /// </summary>
    public float HiddenPixels { get; set; } = 15;

    /// <summary>
    /// Read from viewModel on each use, so the panel holds no copy that could go stale. It is null
    /// if nothing is selected.
    /// </summary>
    private ITechTreeTechnology? Tech => viewModel.GetSelectedTechnology();

    public void InitWithParam(ITechTreeTechnology technology)
    {
        // The selection is stored before the check below, so viewModel has it even if this object
        // is no longer alive.
        viewModel.SetSelectedTechnology(technology);
        if (!this.IsAlive())
            return;
        var config = technology.TechTreeTechnologyConfig;
        icon.Sprite = sprites.GetTechnologyIcon(technology);
        title.Text = config.Name.Trim();
        spendKnowledgePoints.SetTechnology(technology);
        costs.SetResourceInfos(resourceInfos.GetResourceInfosWithAvailability(config.Requirements));
        // Rewards of the filtered type are dropped before SetRewards compares the count with its
        // views, so they take up no view and cannot cause its error report.
        rewards.SetRewards(rewardInfos.ConvertToResearchRewardInfos(
            [.. config.Rewards.Where(reward => reward.Type != ResearchRewardType.RESEARCH_REWARD_TYPE_PORTAL_PRODUCTION)],
            technology));
        descriptionTooltip.SetParam(config.Description);
        UpdateWindow(technology);
    }

    /// <summary>
    /// Showing an open panel again starts no slide, because RunAnimation toggles and would close
    /// it. The video ad signal fires in either case.
    /// </summary>
    public void Show()
    {
        if (!isShown)
            RunAnimation();
        videoAdButtonVisibility.Fire(true, VideoAdFeature.ResearchKp);
    }

    public void Hide()
    {
        if (isShown)
            RunAnimation();
        videoAdButtonVisibility.Fire(false, VideoAdFeature.ResearchKp);
    }

    /// <summary>
    /// Returns false without doing anything if the panel is closed, and true after closing it.
    /// </summary>
    public bool GoBack()
    {
        if (!isShown)
            return false;
        researchManager.Hide();
        return true;
    }

    public void CompleteRunningTween() => sliding?.Complete();

    public void OnSuccess() => StopWaiting();

    public void OnError(IError error) => StopWaiting();

    protected override void OnWake()
    {
        closeButton.Clicked += () => researchManager.Hide();
        finishButton.AddOnClickListener(OnClickPayForTechnology);
        // Measured once on waking, so HiddenPixels must be set before that to have an effect. A
        // width of 400 with 15 hidden pixels gives 385.
        containerWidth = container.Size.X - HiddenPixels;
        canvas.SortingOrder = LayerOrder;
    }

    [Inject]
    private void Initialize(
        TechTreeTechnologyUpdatedSignal updated, ResourcesUpdateSignal resourcesUpdated, DialogOpenedSignal windowOpened,
        AllDialogClosedSignal windowsClosed, FeaturesUpdatedSignal featuresUpdated, IDialogModelDataProvider windows)
    {
        // Hides the panel if a dialog was opened while the panel was loading.
        Node.SetActive(!windows.HasOpenDialogs);
        Subscribe(updated, technology =>
        {
            if (technology.Id != Tech?.Id)
                return;
            // Replaces the selected object with the one from the signal, so that later reads of
            // Tech see the new progress.
            viewModel.SetSelectedTechnology(technology);
            UpdateWindow(technology);
        });
        Subscribe(resourcesUpdated, changed =>
        {
            // Looks the technology up in the tree by its id instead of using the selected object.
            // With nothing selected or no match, the panel stays as it is.
            if (changed.Contains(ResourceType.KNOWLEDGE_POINTS) && tree.GetTechnologyWithId(Tech?.Id) is { } technology)
                UpdateWindow(technology);
        });
        Subscribe(windowOpened, _ =>
        {
            Node.SetActive(false);
            // Pausing keeps the slide's position, from which it goes on once all dialogs are
            // closed.
            sliding?.Pause();
        });
        Subscribe(windowsClosed, () =>
        {
            Node.SetActive(true);
            sliding?.Play();
        });
        Subscribe(featuresUpdated, () =>
        {
            RequestPotionEffects();
            reapplyStaticData.Execute();
        });
    }

    /// <summary>
    /// Derives everything that depends on state or progress from scratch, so it can be called
    /// repeatedly and in any state. It reads isWaitingForResponse, so callers must set that flag
    /// first.
    /// </summary>
    private void UpdateWindow(ITechTreeTechnology technology)
    {
        var state = tree.GetState(technology);
        var config = technology.TechTreeTechnologyConfig;
        progressBar.SetFillImageSprite(state == TechState.PAID ? paidProgress : defaultProgress);
        progressBar.MaxValue = config.MaxKnowledgePoints;
        progressBar.Value = technology.Progress.CurrentKnowledgePoints;
        // A researched technology already counts as done here although it is not paid yet; its
        // finish button and costs stay visible until the state is PAID.
        done.SetActive(state is TechState.RESEARCHED or TechState.PAID);
        spending.SetActive(state == TechState.RESEARCHING);
        locked.SetActive(state == TechState.LOCKED);
        iconGroup.Desaturate(state == TechState.LOCKED);

        if (BuildDefines.IsNewUIAutomationActive)
            finishButton.Node.Name = FinishButtonName;
        var isPremium = payment.CostsPremium(technology);
        finishButton.SetText(isPremium
            ? payment.GetPremiumPayPrice(technology).AsPremiumPriceOf(this._("Unlock now")) : this._("Activate now"));
        finishButton.SetStyle(isPremium ? ButtonStyleType.Blue : ButtonStyleType.Green);
        finishButton.SetIcon(isPremium ? premiumIcon : null);
        // The waiting flag is part of the condition because a signal can refresh the panel before
        // the reply comes, which would otherwise enable the button again.
        finishButton.SetButtonActive(
            state != TechState.LOCKED && payment.IsPossible(technology) && !isWaitingForResponse);
        finishButton.Node.SetActive(state != TechState.PAID);
        costs.Node.SetActive(state != TechState.PAID && config.Requirements.Count > 0);
    }

    private void OnClickPayForTechnology()
    {
        if (Tech is not { } tech)
            return;
        // Passes this object as the callback whose OnSuccess and OnError end the waiting, and
        // Finish as the step that wraps the sending of the request.
        payment.Pay(tech, this, Finish);
        RequestPotionEffects();
    }

    private void Finish(Action request)
    {
        // Set before the request is sent, so that a reply arriving during the call can still clear
        // it. Set afterwards, it would keep the button blocked.
        isWaitingForResponse = true;
        finishButton.DeactivateButton();
        request();
        researchManager.Hide();
    }

    private void StopWaiting()
    {
        isWaitingForResponse = false;
        if (Tech is not null)
            UpdateWindow(Tech);
    }

    private void RequestPotionEffects()
    {
        if (features.IsFeatureUnlocked(FeatureId.CAULDRON))
            getPotionEffects.Execute();
    }

    /// <summary>
    /// Toggles between the open and the closed position. The old slide is completed first, so that
    /// two slides do not move the container at once.
    /// </summary>
    private void RunAnimation()
    {
        CompleteRunningTween();
        // Opening ends at X = -containerWidth and closing at X = 0, wherever the container is now.
        // With a containerWidth of 385, opening from 0 gives a distance of 385 and ends at -385;
        // closing from there gives a distance of -385 and ends at 0.
        var distance = isShown ? container.AnchoredPosition.X : containerWidth + container.AnchoredPosition.X;
        isShown = !isShown;
        sliding = new Sequence()
            .Append(container.TweenAnchoredPosition(container.AnchoredPosition - new Vector2(distance, 0), AnimationSpeed))
            .For(this);
    }
}
