/*
 * Registers the parts of the episodic event: EpisodicEventController is declared as the one that
 * fires EventEpisodeEndedSignal, and other classes get the two data providers through their
 * interfaces.
 */
namespace Tessary.Client.Game.Events.Episodes;

public sealed class EpisodicEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals() => Signal<EventEpisodeEndedSignal>().FiredBy<EpisodicEventController>();

    protected override void BindModels()
    {
        Model<EpisodicEventDataProvider>().As<IEpisodicEventDataProvider>();
        Model<EventQuestRewardDataProvider>().As<IEventQuestRewardDataProvider>();
    }

    protected override void BindControllers() => Controller<EpisodicEventController>();
}
