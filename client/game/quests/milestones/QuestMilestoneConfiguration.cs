namespace Tessary.Client.Game.Quests.Milestones;

[Place(56)]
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
