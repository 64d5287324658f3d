namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneSetter
{
    int RawProgress { set; }

    /// <summary>One that is there already wins.</summary>
    void AddQuestMilestoneGroup(IQuestMilestoneGroup group);

    /// <summary>Announces the change.</summary>
    void SetQuestMilestoneProgress(List<QuestMilestoneProgress> progress);
}
