/*
 * Registers the commands, signals, models and controller of the event leagues, so that other
 * classes can have them injected by interface.
 */
namespace Tessary.Client.Game.Events.Leagues;

public sealed class EventLeagueConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// Executing the command runs this controller method, which only sends the request.
    /// </summary>
    protected override void BindCommands() =>
        Command<GetEventLeagueUpdateCommand>().To((EventLeagueController c) => c.GetEventLeagueUpdate);

    protected override void BindSignals() => Signal<EventLeagueUpdatedSignal>();

    protected override void BindModels()
    {
        Model<EventLeagueSpriteResolver>().As<IEventLeagueSpriteResolver>();
        // One model carries both interfaces, so that progress written through the setter is what
        // the getter reads.
        Model<EventEventLeagueModel>().As<IEventLeagueGetter>().As<IEventLeagueSetter>();
        Model<EventLeagueDataProvider>().As<IEventLeagueDataProvider>();
        Model<EventLeagueManipulator>().As<IEventLeagueManipulator>();
        Model<EventLeagueConfigModel>().As<IEventLeagueConfigModelSetter>().As<IEventLeagueConfigModelGetter>();
        Model<EventLeagueConfigDataProvider>().As<IEventLeagueConfigDataProvider>();
    }

    protected override void BindControllers() => Controller<EventLeagueController>();
}
