namespace Tessary.Client.Game.Quests;

public interface IQuestModelGetter
{
    bool IsInitialized { get; }

    IReadOnlyCollection<IQuest> Quests { get; }

    /// <summary>By quest and then by condition, the progress at which the player's attention was last called for.</summary>
    Dictionary<int, Dictionary<int, int>> LastHandledQuestProgresses { get; }

    bool IsWaitingForNewRepeatableQuest { get; }

    IQuest? GetQuest(int id);

    bool HasQuest(int id);
}
