using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Quests;

public interface IQuestDialogDataProvider
{
    /// <summary>The window that shows the quest, which is its parameter.</summary>
    Dialog<IQuest> GetQuestDialog(IQuest quest);

    /// <summary>By condition id, in order.</summary>
    IReadOnlyDictionary<int, QuestProgressViewInfo> CreateQuestConditionViewInfosForQuestConditions(IQuest quest);

    QuestProgressViewInfo CreateQuestProgressViewInfo(
        IQuestProgress condition, bool shouldFade, bool shouldShowOrConnector, bool shouldNotCapCurrentProgress);
}
