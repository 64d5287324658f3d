/*
 * Keeps a HUD button in step with the milestone quest and holds back its progress animation while
 * a dialog is open. A quest update either plays at once or sets isProgressUpdatePending, which
 * PlayPendingUpdate handles once the dialogs have closed, the city has loaded or the button
 * becomes active. Both ways end in UpdateProgress, which reads the current values from the data
 * provider, so several held updates merge into one animation.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// Shows the progress of the milestone quest. A click opens the quest, or collects the rewards of the finished quest.
/// </summary>
public sealed class MilestoneButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly MilestoneButtonView view = null!;
    [Wired] private readonly float updateProgressDelay = 0.5f;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IMilestoneDataProvider milestones = null!;
    [Inject] private readonly CollectQuestCommand collectQuest = null!;
    [Inject] private readonly IDialogModelDataProvider dialogs = null!;
    [Inject] private readonly IQuestSpriteResolver sprites = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;

    /// <summary>
    /// Stays true until UpdateProgress runs, thus also during the delay, so that further quest
    /// updates don't animate ahead of the delayed one.
    /// </summary>
    private bool isProgressUpdatePending;

    public void PlayAppearAnimation() => view.PlayAppearAnimation();

    protected override void OnEnable() => PlayPendingUpdate();

    protected override void OnStart()
    {
        view.SetClickAction(OnClick);
        UpdateProgress(isAnimated: false);
    }

    [Inject]
    private void Listen(QuestsUpdatedSignal updated, AfterAllDialogClosedSignal allClosed, GameStateLoadedSignal stateLoaded)
    {
        Subscribe(updated, OnQuestsUpdated);
        Subscribe(allClosed, PlayPendingUpdate);
        Subscribe(stateLoaded, state =>
        {
            if (state == GameStateId.City)
                PlayPendingUpdate();
        });
    }

    private void OnQuestsUpdated(List<IQuest> updated)
    {
        if (!milestones.ContainsMilestoneQuest(updated))
            return;
        if (dialogs.HasOpenDialogs)
            isProgressUpdatePending = true;
        else if (!isProgressUpdatePending)
            UpdateProgress(isAnimated: true);
    }

    private void PlayPendingUpdate()
    {
        // Leaves the flag set if the button is inactive or a dialog is open, so that a later
        // signal or OnEnable can try again.
        if (!isProgressUpdatePending || !Node.IsActiveInHierarchy || dialogs.HasOpenDialogs)
            return;
        GameClock.DelayCall(
            () =>
            {
                if (this.IsAlive())
                    UpdateProgress(isAnimated: true);
            },
            updateProgressDelay);
    }

    private void UpdateProgress(bool isAnimated)
    {
        isProgressUpdatePending = false;
        // Checks HasMilestone first, because asking for the requirement without a milestone quest
        // records an error.
        if (!milestones.HasMilestone || milestones.GetMilestoneQuestRequirement() is not { } requirement)
            return;
        // Sets the maximum before the progress, because the view compares the two to detect
        // completion.
        view.SetMaxProgress(requirement.MaxProgress);
        view.SetProgress(milestones.GetMilestoneQuestProgress(), isAnimated);
    }

    private void OnClick()
    {
        if (milestones.GetMilestoneQuest() is not { } quest)
            return;
        // Goes by the bar and not by the quest: at 3 of 10, or while an update to 10 is held back,
        // a click only opens the details.
        if (view.GetNormalizedProgress() < 1)
        {
            openDialog.Execute(DialogConstants.MilestoneDetailWindow, quest);
            return;
        }

        collectQuest.Execute(quest);
        openDialog.Execute(DialogConstants.RewardScreen, new QuestRewardScreenInfo(
            quest, sprites.GetQuestGiverPortrait(quest), questGivers.GetQuestGiver(quest.QuestGiverId)?.Name));
    }
}
