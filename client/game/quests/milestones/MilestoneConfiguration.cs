/*
 * Registers the milestone quest's signal, data provider and controller, and declares
 * MilestoneController as the one that fires MilestoneQuestRemovedSignal.
 */
namespace Tessary.Client.Game.Quests.Milestones;

public sealed class MilestoneConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<MilestoneQuestRemovedSignal>().FiredBy<MilestoneController>();

    protected override void BindModels() => Model<MilestoneDataProvider>().As<IMilestoneDataProvider>();

    protected override void BindControllers() => Controller<MilestoneController>();
}
