namespace Tessary.Client.Game.Quests;

/// <param name="NpcName">Null for a giver without a name.</param>
public sealed record QuestSpeechBubbleParams(string Title, string Body, string? NpcName);
