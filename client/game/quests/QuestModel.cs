namespace Tessary.Client.Game.Quests;

public interface IQuestModelGetter
{
    bool IsInitialized { get; }

    IReadOnlyCollection<IQuest> Quests { get; }

    /// <summary>The progress that the player was last notified of, by quest id and then by condition id.</summary>
    Dictionary<int, Dictionary<int, int>> LastHandledQuestProgresses { get; }

    bool IsWaitingForNewRepeatableQuest { get; }

    IQuest? GetQuest(int id);

    bool HasQuest(int id);
}

public interface IQuestModelSetters
{
    bool IsInitialized { get; set; }

    IQuest? NewRepeatableQuest { get; set; }

    /// <summary>Whether each quest's window was ever opened on this device, by quest id.</summary>
    Dictionary<int, bool> LocalQuestPopupOpenedMap { get; set; }

    bool IsWaitingForNewRepeatableQuest { get; set; }

    /// <summary>The ids of quests that the client has removed, but that the server may still send.</summary>
    List<int> RecentlyCompletedQuests { get; set; }

    /// <summary>Adds a quest, or replaces the quest with the same id.</summary>
    void AddQuest(IQuest quest);

    void RemoveQuest(int id);

    void RemoveAllQuests();
}

public sealed class QuestModel(QuestModelSaveSeenQuestsSignal.Trigger saveSeenQuests)
    : InvalidatableModel, IQuestModelGetter, IQuestModelSetters
{
    private readonly OrderedDictionary<int, IQuest> quests = [];

    public bool IsInitialized { get; set; }

    public IReadOnlyCollection<IQuest> Quests => quests.Values;

    public Dictionary<int, Dictionary<int, int>> LastHandledQuestProgresses { get; } = [];

    public IQuest? NewRepeatableQuest { get; set; }

    public Dictionary<int, bool> LocalQuestPopupOpenedMap { get; set; } = [];

    public bool IsWaitingForNewRepeatableQuest { get; set; }

    public List<int> RecentlyCompletedQuests { get; set; } = [];

    public IQuest? GetQuest(int id) => quests.GetValueOrDefault(id);

    public bool HasQuest(int id) => quests.ContainsKey(id);

    public void AddQuest(IQuest quest) => quests[quest.Id] = quest;

    public void RemoveQuest(int id) => quests.Remove(id);

    public void RemoveAllQuests() => quests.Clear();

    public override void Invalidate()
    {
        saveSeenQuests.Fire(quests.Values);
        quests.Clear();
        RecentlyCompletedQuests.Clear();
        LastHandledQuestProgresses.Clear();
        LocalQuestPopupOpenedMap = [];
        IsWaitingForNewRepeatableQuest = false;
        NewRepeatableQuest = null;
        IsInitialized = false;
    }
}
