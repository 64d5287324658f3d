/*
 * Builds markers along a progress bar, one position per milestone of the quest's SubType.
 * UpdateView clears the old markers, SetupProgressBar creates new ones under three parents, and
 * UpdateProgressBar then chooses the visible parent from isMaximized and from whether a reward can
 * be collected. The two buttons change isMaximized without rebuilding anything, while the model
 * signal runs UpdateView again for the remembered quest.
 */
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Quests.Window;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>
/// Shows an event's milestones on a bar above the quest. A flag marks a milestone whose reward can be collected.
/// </summary>
public sealed class QuestMilestonesMediator : AbstractQuestPopupContentModule
{
    private const float QUEST_CONDITIONS_SCROLLVIEW_HEIGHT = 401.7f;

    [Wired] private readonly ProgressBar progressBar = null!;
    [Wired] private readonly Node maximizedBackground = null!, root = null!;
    [Wired] private readonly Node miniatureMarkers = null!, maximizedMarkers = null!, claimableMarkers = null!;
    [Wired]
    private readonly Template miniatureMarkerTemplate = null!, maximizedMarkerTemplate = null!,
        claimableMarkerTemplate = null!;
    [Wired] private readonly Button maximizeButton = null!, minimizeButton = null!;
    [Wired] private readonly QuestMilestoneBarElementCreator elementCreator = null!;
    [Wired] private readonly Node? questConditionsScrollView;

    [Inject] private readonly IQuestMilestoneDataProvider milestones = null!;
    [Inject] private readonly IQuestMilestoneRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ClaimQuestMilestoneCommand claim = null!;

    private bool isMaximized;
    private IQuest? shownQuest;

    public override void UpdateView(IQuest quest)
    {
        shownQuest = quest;
        // Starts maximized when a reward can be collected. The model signal also comes through
        // here, so an update replaces the state the player chose with the buttons.
        isMaximized = milestones.IsMilestoneRewardCollectable();
        root.SetActive(ShouldShowFor(quest));
        if (!root.ActiveSelf)
            return;
        // UpdateView may run repeatedly, so the old markers must go before SetupProgressBar adds
        // new ones, or they would pile up.
        foreach (var parent in (Node[])[miniatureMarkers, maximizedMarkers, claimableMarkers])
            QuestMilestoneBarElementCreator.Clear(parent);
        elementCreator.ClearMarkers();
        SetupProgressBar(quest.SubType);
        UpdateProgressBar();
        if (questConditionsScrollView is not null)
        {
            questConditionsScrollView.SetSize(
                questConditionsScrollView.Size with { Y = QUEST_CONDITIONS_SCROLLVIEW_HEIGHT });
        }
    }

    protected override void OnWake()
    {
        maximizeButton.Clicked += () => Maximize(true);
        minimizeButton.Clicked += () => Maximize(false);
    }

    [Inject]
    private void Listen(QuestMilestoneModelUpdatedSignal updated) => Subscribe(updated, () =>
    {
        // The signal can arrive before a quest was shown; then there is nothing to redraw.
        if (shownQuest is not null)
            UpdateView(shownQuest);
    });

    private bool ShouldShowFor(IQuest quest) =>
        !string.IsNullOrEmpty(quest.SubType) && milestones.HasQuestMilestones(quest.SubType);

    private void SetupProgressBar(string? subType)
    {
        if (milestones.GetQuestMilestones(subType) is not { } all)
            return;
        var collected = milestones.GetCollectedMilestoneCount();
        var finished = milestones.GetFinishedMilestonesCount();
        var progress = milestones.GetNormalizedProgress(subType);
        var raw = milestones.GetRawProgress();
        QuestMilestoneClaimableMarker? flag = null;
        foreach (var (index, milestone) in all.Index())
        {
            var info = rewardInfos.ConvertToRewardInfoOrGift(milestone.Reward);
            // Spaces the milestones evenly, with the last at the end: four of them stand at 0.25,
            // 0.5, 0.75 and 1. The 1f prevents integer division.
            var position = (index + 1f) / all.Count;
            // Relies on the list being in collecting order: with two collected, indexes 0 and 1
            // count as collected and index 2 gets the flag.
            var isCollected = index < collected;
            elementCreator.AddMarker(position);
            Miniature(miniatureMarkers);
            // The first unfinished milestone shows the progress too: with one finished, raw 30 and
            // a Counter of 50, index 1 reads "30/50", while the rest show their Counter alone.
            elementCreator.CreateElement<QuestMilestoneMaximizedMarker>(maximizedMarkerTemplate, maximizedMarkers, position)
                .Setup(
                info, milestone.Reward, isCollected, index == finished ? $"{raw}/{milestone.Counter}" : $"{milestone.Counter}");
            if (index == collected)
            {
                flag = elementCreator.CreateElement<QuestMilestoneClaimableMarker>(
                    claimableMarkerTemplate, claimableMarkers, position);
                flag.Setup(milestone.Reward, info, Claim, raw, progress);
            }
            else
            {
                // The flag's parent also gets miniatures for the other milestones, because the
                // miniature parent is hidden while the bar is maximized.
                Miniature(claimableMarkers);
            }

            void Miniature(Node parent) => elementCreator
                .CreateElement<QuestMilestoneMiniatureMarker>(miniatureMarkerTemplate, parent, position).Setup(info, isCollected);
        }

        // Makes the flag the last sibling. This has to wait for the end of the loop, since later
        // milestones append further children. With all milestones collected, no index matched and
        // flag is null.
        if (flag is not null && milestones.IsMilestoneRewardCollectable())
            flag.Node.SiblingIndex = claimableMarkers.Children.Count - 1;
        progressBar.NormalizedValue = progress;
    }

    private void Maximize(bool isMaximized)
    {
        this.isMaximized = isMaximized;
        UpdateProgressBar();
    }

    /// <summary>
    /// Shows one marker parent at a time: miniatures when minimized, claimable markers when
    /// maximized with a collectable reward, and maximized markers otherwise.
    /// </summary>
    private void UpdateProgressBar()
    {
        var isCollectable = milestones.IsMilestoneRewardCollectable();
        miniatureMarkers.SetActive(!isMaximized);
        maximizedMarkers.SetActive(isMaximized && !isCollectable);
        claimableMarkers.SetActive(isMaximized && isCollectable);
        maximizeButton.Node.SetActive(!isMaximized);
        maximizedBackground.SetActive(isMaximized);
    }

    private void Claim()
    {
        ErrorTracking.Log("Quest Milestone claim button pressed");
        claim.Execute();
    }
}
