/*
 * Wires up the seasonal events: which class fires each signal, which controller method runs for
 * each command, and which interfaces expose the models. Callers issue commands, the controller
 * changes the model through the setter interface, and the model's signals announce the result.
 */
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Game.Fellowships.Adventures;

namespace Tessary.Client.Game.Events.Calendar;

public sealed class SeasonalEventConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        // The controller fires this one itself, after it has sent the confirmation to the server;
        // the two below come from the model when its contents change.
        Signal<SeasonalEventStartedSignal>().FiredBy<SeasonalEventController>();
        Signal<SeasonalEventsUpdatedSignal>().FiredBy<SeasonalEventsModel>();
        Signal<SeasonalEventFinishedSignal>().FiredBy<SeasonalEventsModel>();
    }

    protected override void BindCommands()
    {
        // The method's parameters are the command's arguments: an event here, an event id for the
        // next command, and none for the last.
        Command<StartSeasonalEventCommand>().To((SeasonalEventController c) => c.StartEvent);
        Command<UpdateSeasonalEventCommand>().To((SeasonalEventController c) => c.UpdateSeasonalEvent);
        Command<UpdateAllSeasonalEventsCommand>().To((SeasonalEventController c) => c.RequestUpdateEvents);
    }

    protected override void BindModels()
    {
        // Reading is open to everyone, while the setter is limited to the listed classes. A new
        // class that has to change events must be added here.
        Model<SeasonalEventsModel>().As<ISeasonalEventsModelGetter>()
            .As<ISeasonalEventsModelSetter>(onlyFor:
            [
                typeof(SeasonalEventController), typeof(SeasonalEventsStartupParser), typeof(FellowshipAdventureController),
            ]);
        Model<SeasonalEventsModelDataProvider>().As<ISeasonalEventsModelDataProvider>();
        Model<SeasonalEventPropertyConverter>().As<ISeasonalEventPropertyConverter>();
        Model<SeasonalEventFactory>().As<ISeasonalEventFactory>();
        Model<SeasonalEventWindows>().AsSelf();
        Model<UnusedStaticDataInvalidatableModel>().As<InvalidatableModel>(onlyFor: typeof(SeasonalEventStaticDataController));
    }

    protected override void BindControllers() => Controller<SeasonalEventController>();
}
