/*
 * Binds the trackers behind IErrorTracker and IEventTracker, and the controller that hands them to
 * the static tracking classes. In development builds, groups pass each call first to the regular
 * tracker and then to the debug log.
 */
using Tessary.Client.Core.Frame.Tracking.Counters;

namespace Tessary.Client.Core.Frame.Tracking.Trackers;

/// <summary>Passes every event to several trackers, in order.</summary>
public sealed class GroupEventTracker(params IEventTracker[] eventTrackers) : IEventTracker
{
    public void LogCustomEvent(string eventName, Dictionary<string, object?> customAttributes)
    {
        foreach (var tracker in eventTrackers)
            tracker.LogCustomEvent(eventName, customAttributes);
    }
}

/// <summary>Sends errors to the crash reports, and events to the world's server. Development builds also log both.</summary>
public sealed class TrackingConfiguration : QuorConfigurationMapping
{
    /// <summary>
    /// Sends the command's identifier and number to the Graphite service, past the event trackers.
    /// </summary>
    protected override void BindCommands() => Command<TrackCustomEventCommand>().To((TrackingController c) => c.LogToGraphite);

    protected override void BindControllers()
    {
        LazyController<CrashLogTracker>().As<ICrashReporter>().As<IErrorTracker>();
        LazyController<GraphiteEventTracker>().As<IEventTracker>();
        if (BuildDefines.IsDevelopment)
            BindDevelopmentTrackers();
        // Its constructor sets the trackers, and Initialize then sends what was queued, so it must
        // be bound as IInitializable for that second step.
        Controller<TrackingController>().As<IInitializable>();
        Model<GraphiteRequestService>().As<IGraphiteRequestService>();
    }

    private void BindDevelopmentTrackers()
    {
        LazyController<DebugLogTracker>();
        // The group asks for its members by their concrete types, because IErrorTracker stands for
        // the group itself here. The crash reports come first, so they get an error before the log
        // does.
        Container.Bind<IErrorTracker>().ToMethod(
            c => new GroupErrorTracker(c.Resolve<CrashLogTracker>(), c.Resolve<DebugLogTracker>()));
        Container.Bind<IEventTracker>()
            .ToMethod(c => new GroupEventTracker(c.Resolve<GraphiteEventTracker>(), c.Resolve<DebugLogTracker>()));
    }
}
