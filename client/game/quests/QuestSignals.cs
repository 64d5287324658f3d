namespace Tessary.Client.Game.Quests;

/// <summary>Quests that the player already had were updated. The list is never empty.</summary>
public sealed class QuestsUpdatedSignal : Signal<QuestsUpdatedSignal, List<IQuest>>;

public sealed class QuestsAddedSignal : Signal<QuestsAddedSignal, List<IQuest>>;

/// <summary>The list of removed quests may be empty.</summary>
public sealed class QuestsRemovedSignal : Signal<QuestsRemovedSignal, List<IQuest>>;

/// <summary>
/// A repeatable quest was replaced. The arguments are the old quest and the new one, which is null if the server sent none.
/// </summary>
public sealed class QuestReplacedSignal : Signal<QuestReplacedSignal, IQuest, IQuest?>;

/// <summary>Fired at the end of <see cref="QuestModelManipulator.UpdateQuests"/>, when the quest model is up to date.</summary>
public sealed class QuestsModifiedSignal : Signal<QuestsModifiedSignal>;

public sealed class LastMilestoneQuestAddedSignal : Signal<LastMilestoneQuestAddedSignal, IQuest>;

/// <summary>
/// Fired at logout, before the quests are cleared, so that a subscriber can save which quests the player has opened.
/// </summary>
public sealed class QuestModelSaveSeenQuestsSignal : Signal<QuestModelSaveSeenQuestsSignal, IReadOnlyCollection<IQuest>>;

/// <summary>Fired when the player starts or stops waiting for the next repeatable quest.</summary>
public sealed class QuestModelNextRepeatableQuestRequestedSignal
    : Signal<QuestModelNextRepeatableQuestRequestedSignal, bool>;

/// <summary>A window or dialog shows the quest.</summary>
public sealed class QuestShownSignal : Signal<QuestShownSignal, IQuest>;

/// <summary>The player collects the reward of a quest. The quest is removed from the model right after this signal.</summary>
public sealed class QuestCollectedSignal : Signal<QuestCollectedSignal, IQuest>;
