namespace Tessary.Client.Game.Quests;

/// <summary>Declines the quest with the given id.</summary>
public sealed class CancelQuestCommand : Command<int>;

/// <summary>Exchanges a repeatable quest for another quest.</summary>
public sealed class RequestNextQuestCommand : Command<IQuest>;

public sealed class CollectQuestCommand : Command<IQuest>;

public sealed class MarkQuestAsSeenCommand : Command<List<IQuest>>;

public sealed class RequestQuestUpdatesCommand : Command;
