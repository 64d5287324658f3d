namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGetter
{
    /// <summary>The number of finished quests that count towards the milestones.</summary>
    int RawProgress { get; }

    IReadOnlyDictionary<string, IQuestMilestoneGroup> GetIdToQuestMilestoneGroupsMapping { get; }

    /// <summary>The state of each milestone of the running event.</summary>
    IReadOnlyList<QuestMilestoneProgress> GetQuestMilestoneProgress { get; }
}

public interface IQuestMilestoneSetter
{
    int RawProgress { set; }

    /// <summary>Adds the milestones of an event. Does nothing if the model already has a group with the same id.</summary>
    void AddQuestMilestoneGroup(IQuestMilestoneGroup group);

    /// <summary>Also fires <see cref="QuestMilestoneModelUpdatedSignal"/>.</summary>
    void SetQuestMilestoneProgress(List<QuestMilestoneProgress> progress);
}

public sealed class QuestMilestoneModel(QuestMilestoneModelUpdatedSignal.Trigger updated)
    : InvalidatableModel, IQuestMilestoneGetter, IQuestMilestoneSetter
{
    private readonly Dictionary<string, IQuestMilestoneGroup> groups = [];
    private readonly List<QuestMilestoneProgress> states = [];

    public int RawProgress { get; set; }

    public IReadOnlyDictionary<string, IQuestMilestoneGroup> GetIdToQuestMilestoneGroupsMapping => groups;

    public IReadOnlyList<QuestMilestoneProgress> GetQuestMilestoneProgress => states;

    public void AddQuestMilestoneGroup(IQuestMilestoneGroup group) => groups.TryAdd(group.Id, group);

    public void SetQuestMilestoneProgress(List<QuestMilestoneProgress> progress)
    {
        states.Clear();
        states.AddRange(progress);
        updated.Fire();
    }

    public override void Invalidate()
    {
        groups.Clear();
        states.Clear();
    }
}
