namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddQuestMilestoneGroup(IQuestMilestoneGroup group);
}
