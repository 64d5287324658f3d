namespace Tessary.Client.Game.Quests.Milestones;

/// <summary>Collects the reward of the milestone that the player has reached.</summary>
public sealed class ClaimQuestMilestoneCommand : Command;
