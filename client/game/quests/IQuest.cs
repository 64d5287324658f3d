using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests;

/// <summary>A task for the player. Each update from the server replaces the quest objects.</summary>
public interface IQuest
{
    /// <summary>Negative for a quest that the client made.</summary>
    int Id { get; }

    string? Title { get; }

    string? Headline { get; }

    string? Description { get; }

    string? AccomplishedHeadline { get; }

    string? AccomplishedText { get; }

    string? QuestGiverId { get; }

    /// <summary>One of <see cref="QuestStates"/>.</summary>
    string? State { get; }

    string? Type { get; }

    /// <summary>The event that the quest belongs to; null or empty for a quest without an event.</summary>
    string? SubType { get; }

    /// <summary>Whether the player has opened the quest's window before.</summary>
    bool WasQuestPopupOpened { get; set; }

    bool HasProgressChangeSinceLastSeen { get; set; }

    /// <summary>Whether the player has made progress on any condition.</summary>
    bool HasProgress { get; }

    bool IsNew { get; set; }

    int Slot { get; }

    /// <summary>Whether the client itself made this quest. The server does not know such quests.</summary>
    bool IsFakeQuest { get; }

    DateTime WaitingTimeOver { get; }

    /// <summary>
    /// The conditions by group. All conditions in the group "none" must be met, but only one in each other group.
    /// </summary>
    IReadOnlyDictionary<string, List<IQuestProgress>> ConditionGroups { get; }

    bool HasPayCondition { get; }

    bool HasHighlight { get; }

    bool IsAbortable { get; }

    bool IsCollectiveQuest { get; }

    bool IsRepeatable { get; }

    bool IsTutorial { get; }

    bool IsClosed { get; }

    /// <summary>Whether the server reports the quest as accomplished, or every condition is met.</summary>
    bool IsAccomplished { get; }

    bool IsAccepted { get; }

    bool IsWaitingForUnlock { get; }

    IReadOnlyList<IReward> GetRewards();

    /// <summary>All conditions of the quest in one list, without their groups.</summary>
    List<IQuestProgress> GetRequirements();

    IQuestProgress? GetRequirementById(int id);

    /// <summary>
    /// Whether the quest giver's speech bubble should open by itself. For most quests, this happens when the player first opens
    /// the window.
    /// </summary>
    bool IsOpenedForFirstTime { get; }

    bool IsDailyLoginQuest { get; }

    /// <summary>How many times the player has fulfilled the quest's first condition.</summary>
    int? CompletedCount { get; }

    string CompletedCountText { get; }

    bool IsOverSpillQuest { get; }
}
