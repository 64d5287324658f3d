using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests;

/// <summary>A task that the server hands the player. Each update of the list brings new objects.</summary>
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

    /// <summary>The event that the quest belongs to; null for an ordinary one.</summary>
    string? SubType { get; }

    /// <summary>The player has opened the quest's window before.</summary>
    bool WasQuestPopupOpened { get; set; }

    bool HasProgressChangeSinceLastSeen { get; set; }

    /// <summary>Some condition is above zero.</summary>
    bool HasProgress { get; }

    bool IsNew { get; set; }

    int Slot { get; }

    /// <summary>The server knows nothing of this quest.</summary>
    bool IsFakeQuest { get; }

    DateTime WaitingTimeOver { get; }

    /// <summary>
    /// By relation, in the order in which the relations come first. The conditions of one relation belong together.
    /// </summary>
    IReadOnlyDictionary<string, List<IQuestProgress>> ConditionGroups { get; }

    bool HasPayCondition { get; }

    bool HasHighlight { get; }

    bool IsAbortable { get; }

    bool IsCollectiveQuest { get; }

    bool IsRepeatable { get; }

    bool IsTutorial { get; }

    bool IsClosed { get; }

    /// <summary>The server says so, or every condition is met.</summary>
    bool IsAccomplished { get; }

    bool IsAccepted { get; }

    bool IsWaitingForUnlock { get; }

    IReadOnlyList<IReward> GetRewards();

    /// <summary>The conditions of all groups.</summary>
    List<IQuestProgress> GetRequirements();

    IQuestProgress? GetRequirementById(int id);

    /// <summary>Its window has never been open, and it is one that introduces itself.</summary>
    bool IsOpenedForFirstTime { get; }

    bool IsDailyLoginQuest { get; }

    /// <summary>How often the first condition was met; null without conditions.</summary>
    int? CompletedCount { get; }

    string CompletedCountText { get; }

    bool IsOverSpillQuest { get; }
}
