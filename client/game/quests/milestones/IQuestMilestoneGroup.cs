namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGroup
{
    string Id { get; }
}
