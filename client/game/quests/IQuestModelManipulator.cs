namespace Tessary.Client.Game.Quests;

public interface IQuestModelManipulator
{
    /// <summary>Setting it announces a change.</summary>
    bool IsWaitingForNewRepeatableQuest { set; }

    /// <summary>Takes the whole list of the player's quests and announces what is new, changed or gone.</summary>
    void UpdateQuests(List<IQuest> quests);

    /// <summary>They won't count as new while the server still reports them as accomplished.</summary>
    void RemoveQuests(List<IQuest> quests);

    /// <summary>The quest was not finished after all: the next list that holds it announces it as new.</summary>
    void ForgetCompletion(IQuest quest);

    void SetQuestPopupOpened(IQuest? quest);

    void MarkQuestsAsSeen(List<IQuest> quests);

    void InitializeQuestPopupOpenedMap(Dictionary<int, bool> map);
}
