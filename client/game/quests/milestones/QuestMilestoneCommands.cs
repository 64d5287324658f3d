namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Collects the milestone that is due.</summary>
public sealed class ClaimQuestMilestoneCommand : Command;
