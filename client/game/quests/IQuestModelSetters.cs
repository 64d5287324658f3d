namespace Tessary.Client.Game.Quests;

public interface IQuestModelSetters
{
    bool IsInitialized { get; set; }

    IQuest? NewRepeatableQuest { get; set; }

    /// <summary>By quest id, whether its window was ever opened on this device.</summary>
    Dictionary<int, bool> LocalQuestPopupOpenedMap { get; set; }

    bool IsWaitingForNewRepeatableQuest { get; set; }

    /// <summary>Quests that the player finished and that the server may still report.</summary>
    List<int> RecentlyCompletedQuests { get; set; }

    /// <summary>Takes the place of an earlier one with its id.</summary>
    void AddQuest(IQuest quest);

    void RemoveQuest(int id);

    void RemoveAllQuests();
}
