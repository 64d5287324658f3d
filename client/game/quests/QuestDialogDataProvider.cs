/*
 * Decides which window shows a quest and prepares what it shows for each condition. The view infos
 * are built from the condition groups: the group decides fading and the "or" connector, and the
 * quest's type and event decide whether progress is capped. A condition that needs payment also
 * gets an action that looks up its chest and opens the pay-in window.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Quests;

public interface IQuestDialogDataProvider
{
    /// <summary>Chooses the window for this type of quest. The window takes the quest as its parameter.</summary>
    Dialog<IQuest> GetQuestDialog(IQuest quest);

    /// <summary>What a window shows for each condition of the quest, by condition id and in the order of display.</summary>
    IReadOnlyDictionary<int, QuestProgressViewInfo> CreateQuestConditionViewInfosForQuestConditions(IQuest quest);

    QuestProgressViewInfo CreateQuestProgressViewInfo(
        IQuestProgress condition, bool shouldFade, bool shouldShowOrConnector, bool shouldNotCapCurrentProgress);
}

public sealed class QuestDialogDataProvider(
    IQuestSpriteResolver sprites, IChestsDataProvider chests, OpenDialogCommand openDialog) : IQuestDialogDataProvider
{
    private const string NoRelation = "none", MultiplayerEventPrefix = "mpe_";

    /// <summary>
    /// The first match wins, so order matters. A waiting quest gets the waiting window even if it
    /// belongs to an event, and the milestone quest has a subtype too, so it must come before the
    /// event case.
    /// </summary>
    public Dialog<IQuest> GetQuestDialog(IQuest quest) => quest switch
    {
        { IsWaitingForUnlock: true } => DialogConstants.KeyDialogQuestMainEventWaitingForQuest,
        { Type: QuestTypes.FakeLastQuestMilestoneQuest } => DialogConstants.KeyDialogLastQuestMilestone,
        { IsCollectiveQuest: true } or { SubType: not null } => DialogConstants.KeyDialogQuests,
        _ => DialogConstants.QuestPopup,
    };

    public IReadOnlyDictionary<int, QuestProgressViewInfo> CreateQuestConditionViewInfosForQuestConditions(IQuest quest)
    {
        var infos = new OrderedDictionary<int, QuestProgressViewInfo>();
        if (quest.ConditionGroups is null)
        {
            ErrorTracking.RecordException("QuestConditionGroupsNull", $"Condition groups for quest {quest.Id} was null");
            return infos;
        }

        // Both must hold: a repeating quest, and a subtype that starts with "mpe_", in any case. A
        // null subtype gives false.
        var isUncapped = string.Equals(quest.Type, QuestTypes.Repeating, StringComparison.OrdinalIgnoreCase)
            && quest.SubType?.StartsWith(MultiplayerEventPrefix, StringComparison.OrdinalIgnoreCase) == true;
        foreach (var (relation, group) in quest.ConditionGroups)
        {
            // Outside "none", one met condition is enough. With 5 of 5 and 2 of 10 in such a
            // group, the second is faded because the first satisfies the group, and it gets the
            // connector because it isn't first.
            var isOrGroup = !string.Equals(relation, NoRelation, StringComparison.OrdinalIgnoreCase);
            var isSatisfied = group.Exists(IsComplete);
            foreach (var (index, condition) in group.Index())
            {
                // A repeated condition id overwrites the earlier info but keeps its place in the
                // order.
                infos[condition.Id] = CreateQuestProgressViewInfo(
                    condition, isOrGroup && isSatisfied && !IsComplete(condition), isOrGroup && index > 0, isUncapped);
            }
        }

        return infos;
    }

    /// <summary>
    /// The pay action is null for conditions without payment. The chest is looked up when the
    /// action runs, not when the info is built.
    /// </summary>
    public QuestProgressViewInfo CreateQuestProgressViewInfo(
        IQuestProgress condition, bool shouldFade, bool shouldShowOrConnector, bool shouldNotCapCurrentProgress) =>
        new(condition.CurrentProgress, condition.MaxProgress, sprites.GetQuestProgressIcon(condition), condition.Description,
            condition.HasPayCondition ? () => OpenPayIn(condition) : null, shouldFade, shouldShowOrConnector,
            shouldNotCapCurrentProgress, condition.Hint);

    /// <summary>
    /// A maximum of 0 counts as complete from the start.
    /// </summary>
    private static bool IsComplete(IQuestProgress condition) => condition.CurrentProgress >= condition.MaxProgress;

    private void OpenPayIn(IQuestProgress condition)
    {
        if (chests.GetChestPayInProgress(condition.TypeData ?? "") is { } progress)
        {
            openDialog.Execute(DialogConstants.ChestPayInPopup, progress.Id);
            return;
        }

        // Reached when no chest matches; the problem is recorded and no window opens.
        ErrorTracking.RecordException("ChestPayInProgressNotFound", $"There is no chest {condition.TypeData} to pay into");
    }
}
