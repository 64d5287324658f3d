/*
 * Connects the logging commands to the methods that carry them out, so that a feature can report
 * something by running a command without knowing the receiver. Most commands lead to LogController
 * and so to the server's log; the attribution commands lead to AttributionApiHelper. The mapping
 * also registers the two app foreground and background signals, and the models and the controller
 * that the commands need.
 */
using Tessary.Client.Core.Frame.Lifecycle;

namespace Tessary.Client.Core.Frame.ServerLog;

public sealed class LogConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<AppEnteredForegroundSignal>();
        Signal<AppEnteredBackgroundSignal>();
    }

    protected override void BindCommands()
    {
        Command<TrackGameLoginCommand>().To((LogController c) => c.LogGameLogin);
        Command<TrackAppLifecycleCommand>().To((LogController c) => c.LogAppLifecycle);
        Command<TrackDownloadStartCommand>().To((LogController c) => c.LogDownloadStart);
        // The three numbers arrive as retries, elapsed time and size, in that order. They are all
        // int, so the compiler would not notice a swap.
        Command<TrackDownloadFinishCommand>().To((LogController c) => c.LogDownloadFinish);
        Command<TrackDownloadStopCommand>().To((LogController c) => c.LogDownloadStop);
        Command<CollectAndTrackUsedSpaceCommand>().To((LogController c) => c.LogInstallSizeAndFreeSpace);
        // Lets other code send a request of its own through the same queue as the controller's
        // records.
        Command<LogToServerCommand>().To((LogController c) => c.ProcessBackendRequest);
        Command<TrackTutorialStepCommand>().To((LogController c) => c.LogTutorialStep);
        Command<LogServiceTrackStartupStepCommand>().To((LogController c) => c.LogStartupStep);
        Command<TrackRatingScreenCommand>().To((LogController c) => c.LogRatingScreen);
        Command<TrackWindowOpenCommand>().To((LogController c) => c.LogWindowOpen);
        // This command and the two below bypass the server's log and its queue; their events go
        // out at once or not at all.
        Command<TrackAttributionEventCommand>().To((AttributionApiHelper c) => c.SendAttributionEvent);
        Command<TrackAttributionEventWithCallbackParameterCommand>()
            .To((AttributionApiHelper c) => c.SendAttributionEventWithCallbackParameter);
        Command<TrackAttributionEventWithUserParameter>().To((AttributionApiHelper c) => c.SendAttributionEventWithUserParameter);
    }

    protected override void BindModels()
    {
        Model<AttributionLogTokensProvider>().AsSelf();
        // Bound as itself because the attribution commands above name this class as their
        // receiver.
        Model<AttributionApiHelper>().AsSelf();
        // Bound by its interface, so users ask for IAttributionDataProvider and not for the class.
        Model<AttributionDataProvider>().As<IAttributionDataProvider>();
    }

    protected override void BindControllers()
    {
        Controller<LogController>();
    }
}
