/*
 * Shows a quest as a card that can be reused for another quest. Init sets the fixed parts and has
 * CreateRequirements map condition ids to progress views; UpdateView then refreshes those views
 * and chooses what is visible for the quest's state. A lone requirement uses the built-in radial
 * view, while several get views made from a template. A click opens the quest's dialog, except
 * that a daily login quest is collected at once.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests.Givers;

namespace Tessary.Client.Game.Quests.Panel;

/// <summary>The card of one quest; see the template "Quests/Panel/Card".</summary>
public sealed class QuestItemView : SceneObjectWithSignalSubscriber
{
    private const string QUEST_CARD_EVENT_NORMAL = "ui_element_quest-card_event",
        QUEST_CARD_EVENT_FINISHED = "ui_element_quest-card_event_active",
        QUEST_CARD_EVENT_INACTIVE = "ui_element_quest-card_event_inactive",
        DAILY_LOGIN_QUEST_ICON = "quest_sc_eventdaily", EventBundle = "eventimages";

    [Wired] private readonly Text title = null!, task = null!, waitingTimeText = null!;
    [Wired] private readonly Image portrait = null!, background = null!, contextIcon = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Sprite cardBackgroundNormal = null!, cardBackgroundFinished = null!;
    [Wired]
    private readonly Node checkmarkContainer = null!, progressText = null!, multipleProgressContainer = null!,
        waitingTimeContainer = null!, contextParent = null!, highlight = null!, portraitLock = null!;
    [Wired] private readonly Template progressTemplate = null!;
    [Wired] private readonly QuestDetailProgressView radialProgress = null!;
    [Wired] private readonly DesaturateShaderGroup portraitDesaturator = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IQuestSpriteResolver sprites = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;
    [Inject] private readonly ISeasonalEventsModelDataProvider seasonalEvents = null!;
    [Inject] private readonly CollectQuestCommand collectQuest = null!;
    [Inject] private readonly IQuestDialogDataProvider dialogData = null!;

    /// <summary>
    /// Progress views by condition id. For a single requirement the entry is radialProgress itself,
    /// so UpdateView need not tell the two layouts apart.
    /// </summary>
    private readonly Dictionary<int, QuestDetailProgressView> questProgresses = [];
    private IQuest quest = null!;
    private bool hasMultipleRequirements, isUsingCheckmark;

    /// <summary>
    /// The order of the cases matters: a quest that waits for its unlock gets the inactive
    /// background even if it is also accomplished.
    /// </summary>
    public static string GetSeasonalQuestBackgroundName(IQuest quest) => quest switch
    {
        { IsWaitingForUnlock: true } => QUEST_CARD_EVENT_INACTIVE,
        { IsAccomplished: true } => QUEST_CARD_EVENT_FINISHED,
        _ => QUEST_CARD_EVENT_NORMAL,
    };

    /// <summary>
    /// CreateRequirements must come before UpdateView, which looks up the views by condition id.
    /// Calling Init again turns the card over to another quest.
    /// </summary>
    public void Init(IQuest quest)
    {
        title.Text = quest.Title ?? "";
        portrait.Sprite = sprites.GetQuestGiverPortrait(quest);
        CreateRequirements(quest);
        UpdateView(quest);
    }

    /// <summary>
    /// Expects the same conditions that Init saw. Progress of known conditions is refreshed, but no
    /// views are added or removed; an unknown condition is logged and skipped.
    /// </summary>
    public void UpdateView(IQuest quest)
    {
        // Set first, because UpdateBackground and a later click read the field.
        this.quest = quest;
        task.Text = "";
        foreach (var (id, info) in dialogData.CreateQuestConditionViewInfosForQuestConditions(quest))
        {
            // With several requirements the task text stays empty, as no single description would
            // fit the whole card.
            if (!hasMultipleRequirements)
                task.Text = info.Description ?? "";
            if (questProgresses.TryGetValue(id, out var progress))
                progress.UpdateProgress(info);
            else
                ErrorTracking.LogFormat(
                    "QuestProgressView is null for questSuccessCondition id:{0} description:{1}", id, info.Description);
        }

        // A daily login quest always shows a full radial bar, 1 of 1, whatever its conditions say.
        if (quest.IsDailyLoginQuest)
            radialProgress.UpdateProgress(new QuestProgressViewInfo(1, 1));
        UpdateBackground();
        var isWaiting = quest.IsWaitingForUnlock;
        portraitDesaturator.Desaturate(isWaiting);
        // A waiting quest shows its timer and lock in place of progress. Otherwise a daily login
        // quest or a lone requirement uses the radial view and several requirements use the
        // container; an ordinary quest without requirements shows neither.
        radialProgress.Node.SetActive(
            !isWaiting && (quest.IsDailyLoginQuest || (!hasMultipleRequirements && questProgresses.Count > 0)));
        multipleProgressContainer.SetActive(!isWaiting && hasMultipleRequirements);
        waitingTimeContainer.SetActive(isWaiting);
        task.Node.SetActive(!isWaiting);
        portraitLock.SetActive(isWaiting);
        checkmarkContainer.SetActive(!isWaiting && isUsingCheckmark);
        progressText.SetActive(!isWaiting && !isUsingCheckmark);
        highlight.SetActive(quest is { HasHighlight: true, IsAccomplished: false });
    }

    public void UpdateWaitingQuestTimer(int seconds) => waitingTimeText.Text = TimeFormatting.GetRunningTimeDisplay(seconds);

    protected override void OnWake() => button.Clicked += Open;

    private void CreateRequirements(IQuest quest)
    {
        // Loops over a copy, so that destroying children cannot disturb the enumeration.
        foreach (var child in multipleProgressContainer.Children.ToArray())
            child.Destroy();
        questProgresses.Clear();
        var requirements = quest.GetRequirements();
        hasMultipleRequirements = requirements.Count > 1;
        // Matches exactly one requirement with a maximum of 1, where "0/1" would say no more than
        // a checkmark. One requirement with a maximum of 5, or two requirements, give progress
        // text.
        isUsingCheckmark = !quest.IsDailyLoginQuest && requirements is [{ MaxProgress: 1 }];
        foreach (var condition in requirements)
        {
            var view = hasMultipleRequirements
                ? Container.Instantiate<QuestDetailProgressView>(progressTemplate, multipleProgressContainer)
                : radialProgress;
            view.SetIcon(sprites.GetQuestProgressIcon(condition));
            questProgresses[condition.Id] = view;
        }

        // Runs after the loop so that this icon replaces one set there for a lone requirement.
        if (quest.IsDailyLoginQuest)
        {
            // Prefers the sprite for the quest's SubType. If there is none, a temporary condition
            // carrying just the icon name lets the ordinary resolver find one.
            radialProgress.SetIcon(
                assets.GetTagSpecificSpriteIfAvailable(DAILY_LOGIN_QUEST_ICON, EventBundle, quest.SubType ?? "")
                ?? sprites.GetQuestProgressIcon(
                    new QuestProgress(new QuestSuccessConditionVO { iconType = DAILY_LOGIN_QUEST_ICON })));
        }
    }

    private void UpdateBackground()
    {
        contextIcon.Sprite = sprites.GetQuestContextIcon(quest);
        contextParent.SetActive(contextIcon.Sprite is not null);
        var plain = quest.IsAccomplished ? cardBackgroundFinished : cardBackgroundNormal;
        // Quests without a seasonal event, and those of a fellowship adventure, use the plain
        // background. Other event quests look for their own image and fall back to the plain one
        // if it is missing.
        background.Sprite = seasonalEvents.GetSeasonalEvent(quest) is null or { Type: SeasonalEventType.FELLOWSHIP_ADVENTURE }
            ? plain
            : assets.GetTagSpecificSpriteIfAvailable(GetSeasonalQuestBackgroundName(quest), EventBundle, quest.SubType ?? "")
            ?? plain;
    }

    private void Open()
    {
        if (!quest.IsDailyLoginQuest)
        {
            openDialog.Execute(dialogData.GetQuestDialog(quest), quest);
            return;
        }

        // Collecting may lead to an update that changes the quest field, so the local variable
        // keeps the reward screen on the quest that was clicked.
        var collected = quest;
        collectQuest.Execute(collected);
        openDialog.Execute(DialogConstants.RewardScreen, new QuestRewardScreenInfo(
            collected, sprites.GetQuestGiverPortrait(collected), questGivers.GetQuestGiver(collected.QuestGiverId)?.Name));
    }
}
