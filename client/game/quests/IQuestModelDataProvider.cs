namespace Tessary.Client.Game.Quests;

public interface IQuestModelDataProvider
{
    bool IsWaitingForNewRepeatableQuest { get; }

    bool HasTutorialQuest();

    /// <summary>A new list.</summary>
    List<IQuest> GetQuests();

    /// <summary>Those whose reward can be collected now.</summary>
    List<IQuest> GetFinishedQuests();

    /// <summary>Whether something has happened since the last time this said yes.</summary>
    bool HasQuestWithNewProgress();

    IQuest? GetQuest(int id);

    bool HasQuest(int id);

    IQuest? GetStoryQuest();

    List<IQuest> GetQuestsByType(string type);
}
