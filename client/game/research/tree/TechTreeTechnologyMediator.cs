/*
 * Shows one technology on a reusable card and reacts when the technology changes. SetTechnology
 * gives the card its texts, pictures and first look, and UpdateViewState then brings it up to date
 * at the end of the frame and after signals. An update that turns the technology paid is held
 * back: the card keeps its old data in Tech, the unlock signal fills unlockedTech, and closing the
 * reward window applies the change. Comparing the old data with the new then helps to decide which
 * animation plays.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>
/// Keeps the card of a technology up to date. A technology looks finished only after the player has closed the reward window.
/// </summary>
public sealed class TechTreeTechnologyMediator : SceneObjectWithSignalSubscriber, ITechnologyTutorialObject
{
    [Wired] private readonly TechTreeTechnologyView view = null!;
    [Wired] private readonly TechTreeFocusMarkerView focusMarker = null!;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeSpriteResolver sprites = null!;
    [Inject] private readonly IResearchRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IResearchManager researchManager = null!;
    [Inject] private readonly TechTreeTechnologyClickedSignal.Trigger clicked = null!;

    private Action<ITechTreeTechnology, ITechTreeTechnology>? technologyChanged;
    /// <summary>
    /// The technology of the latest unlock signal, which may belong to another card. It is kept
    /// until the next unlock or until the card is set again.
    /// </summary>
    private ITechTreeTechnology? unlockedTech;
    private bool wasLocked;

    public Node ClickArea => Node;

    public ITechTreeTechnology? Tech { get; private set; }

    /// <summary>
    /// There is room for a single callback, so a second subscriber replaces the first.
    /// </summary>
    public void SubscribeToUpdate(Action<ITechTreeTechnology, ITechTreeTechnology> callback) => technologyChanged = callback;

    public void UnsubscribeFromUpdate() => technologyChanged = null;

    public void SetTechnology(ITechTreeTechnology? technology)
    {
        if (technology is null)
            return;
        Tech = technology;
        unlockedTech = null; // A reused card may still wait to show the unlocking of its former technology.
        Node.Name = technology.Id;
        view.SetTechNameText(technology.TechTreeTechnologyConfig.Name);
        view.SetIconSprite(sprites.GetTechnologyIcon(technology));
        view.SetTechNameBackground(sprites.GetTechNameBackground(technology));
        view.SetProgressBarBackground(sprites.GetProgressBarBackground(technology));
        focusMarker.SetFocusMarker(rewardInfos.CreateFocusMarkerInfo(technology.TechTreeTechnologyConfig.FocusMarker));
        var state = tree.GetState(technology);
        // Stays true until the unlocking animation has played, so that it plays once.
        wasLocked = state == TechState.GATE || !tree.AreParentsCompleted(technology.Id);
        if (state is TechState.GATE or TechState.LOCKED)
            view.SetLocked();
        else if (state == TechState.PAID)
            view.SetFinished();
        else
            view.SetActive();
        // The slider, the desaturation and the paid fill are set only in this refresh, so until
        // then a reused card may show those of its former technology.
        StartRoutine(RefreshAtEndOfFrame(technology));
    }

    protected override void OnWake() => view.SetClickAction(Open);

    [Inject]
    private void Initialize(
        TechTreeTechnologyUpdatedSignal updated, TechTreeTechnologyUnlockedSignal unlocked,
        DialogCloseAnimationCompleteSignal windowClosed)
    {
        Subscribe(updated, OnTechnologyUpdated);
        Subscribe(unlocked, technology =>
        {
            if (Tech is not null)
                unlockedTech = technology;
        });
        Subscribe(windowClosed, OnWindowClosed);
    }

    private IEnumerator RefreshAtEndOfFrame(ITechTreeTechnology technology)
    {
        yield return WaitForEndOfFrame.Instance;
        UpdateViewState(technology);
    }

    private void Open()
    {
        if (Tech is null)
            return;
        researchManager.Open(Tech);
        clicked.Fire(Tech);
    }

    private void OnTechnologyUpdated(ITechTreeTechnology updated)
    {
        // The unpaid data must stay in Tech, or the later comparison would find no change to
        // animate.
        if (Tech?.Id == updated.Id && !Tech.Progress.IsPaid && updated.Progress.IsPaid)
            return;
        UpdateViewState(updated);
    }

    private void OnWindowClosed(OpenedDialogData window)
    {
        if (Tech is null || unlockedTech is null || window.Dialog.Name != DialogConstants.RewardScreen.Name)
            return;
        // A child of the unlocked technology is refreshed with its own data, so the old and new
        // states are equal. Only wasLocked tells that it has just become available.
        if (tree.HasTechnologyParent(Tech, unlockedTech))
            UpdateViewState(Tech);
        if (Tech.Id == unlockedTech.Id)
            UpdateViewState(unlockedTech);
    }

    private void UpdateViewState(ITechTreeTechnology updated)
    {
        // Updates for other technologies arrive here too and are dropped, as is a waiting refresh
        // if the card has since been given another technology.
        if (Tech is not { } old || old.Id != updated.Id)
            return;
        Tech = updated;
        technologyChanged?.Invoke(old, updated);
        var before = tree.GetState(old);
        var now = tree.GetState(updated);
        view.SetDesaturationActive(now is TechState.GATE or TechState.LOCKED);
        view.SetPaid(now == TechState.PAID);
        view.UpdateProgressSlider(updated.Progress.CurrentKnowledgePoints, updated.TechTreeTechnologyConfig.MaxKnowledgePoints);
        if (now == TechState.RESEARCHING && wasLocked)
        {
            wasLocked = false;
            view.PlayActive();
        }
        else if (before is TechState.RESEARCHING or TechState.RESEARCHED && now == TechState.PAID)
        {
            // A technology that was already paid before does not get here, so the animation is not
            // repeated.
            view.PlayFinished();
        }
    }
}
