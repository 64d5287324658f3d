using Tessary.Api.Records;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGroup
{
    /// <summary>The sub type of the event to which the milestones belong.</summary>
    string Id { get; }

    /// <summary>The milestones, from the smallest to the largest number of required quests.</summary>
    IReadOnlyList<QuestMilestone> QuestMilestones { get; }

    /// <summary>The types of quests that count towards the milestones.</summary>
    IReadOnlyList<string> Types { get; }
}

public sealed record QuestMilestoneGroup(string Id, IReadOnlyList<QuestMilestone> QuestMilestones, IReadOnlyList<string> Types)
    : IQuestMilestoneGroup;

public interface IQuestMilestoneGroupFactory
{
    /// <summary>Returns null if the record has no id or no list of milestones.</summary>
    IQuestMilestoneGroup? CreateFromVo(QuestMilestoneComponentVO vo);
}

public sealed class QuestMilestoneGroupFactory(IDefaultRewardVOConverter converter) : IQuestMilestoneGroupFactory
{
    public IQuestMilestoneGroup? CreateFromVo(QuestMilestoneComponentVO vo) =>
        vo is not { milestones: { } milestones, id.Length: > 0 } ? null : new QuestMilestoneGroup(
            vo.id,
            [.. milestones.Select(milestone => new QuestMilestone(milestone.counter, () => converter.Convert(milestone.reward)))],
            vo.types ?? []);
}

public sealed class QuestMilestoneConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<QuestMilestoneModelUpdatedSignal>().FiredBy<QuestMilestoneModel>();

    protected override void BindCommands() =>
        Command<ClaimQuestMilestoneCommand>().To((QuestMilestoneController c) => c.RequestClaimQuestMilestone);

    protected override void BindModels()
    {
        Model<QuestMilestoneModel>().As<IQuestMilestoneSetter>().As<IQuestMilestoneGetter>();
        Model<QuestMilestoneDataProvider>().As<IQuestMilestoneDataProvider>();
        Model<QuestMilestoneGroupFactory>().As<IQuestMilestoneGroupFactory>();
    }

    protected override void BindControllers() => Controller<QuestMilestoneController>();
}
