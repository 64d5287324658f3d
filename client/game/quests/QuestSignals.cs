namespace Tessary.Client.Game.Quests;

public sealed class QuestCollectedSignal : Signal<QuestCollectedSignal, IQuest>;
