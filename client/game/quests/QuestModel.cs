namespace Tessary.Client.Game.Quests;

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
        (IsWaitingForNewRepeatableQuest, NewRepeatableQuest, IsInitialized) = (false, null, false);
    }
}
