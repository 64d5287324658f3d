namespace Tessary.Client.Game.Quests.Milestones;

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
