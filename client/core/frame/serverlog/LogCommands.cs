using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Frame.ServerLog;

public sealed class TrackAppLifecycleCommand : Command<AppLifecycleState>;

/// <summary>Records that the player has arrived in the city, and how many seconds the city took to load.</summary>
public sealed class TrackGameLoginCommand : Command<int>;

public sealed class LogServiceTrackStartupStepCommand : Command<StartupTrackingStep>;

public sealed class TrackAttributionEventCommand : Command<AttributionEventType>;

public sealed class TrackAttributionEventWithCallbackParameterCommand : Command<AttributionEventType, string, string>;

/// <summary>Sends the event together with the market and the id of the player.</summary>
public sealed class TrackAttributionEventWithUserParameter : Command<AttributionEventType, Market, int>;

public sealed class CollectAndTrackUsedSpaceCommand : Command;

/// <summary>Records that a download has begun, and its size in megabytes.</summary>
public sealed class TrackDownloadStartCommand : Command<DownloadCategory, int>
{
    public const int SIZE_UNKNOWN = -1;

    public void Execute(DownloadCategory category) => Execute(category, SIZE_UNKNOWN);
}

/// <summary>
/// Records the end of a download with its retries, its duration and its size in megabytes. The duration is in milliseconds, but
/// in seconds for <see cref="DownloadCategory.download_screen"/>.
/// </summary>
public sealed class TrackDownloadFinishCommand : Command<DownloadCategory, int, int, int>
{
    public void Execute(DownloadCategory category, int retries, int elapsedTime) =>
        Execute(category, retries, elapsedTime, TrackDownloadStartCommand.SIZE_UNKNOWN);
}

/// <summary>Records that a downloaded table of static data was handed to the disk cache.</summary>
public sealed class TrackStaticDataCachedCommand : Command;

/// <summary>Records that a download has stopped, why, and how many megabytes had arrived.</summary>
public sealed class TrackDownloadStopCommand : Command<DownloadCategory, DownloadStopReason, int>
{
    public void Execute(DownloadCategory category, DownloadStopReason reason) =>
        Execute(category, reason, TrackDownloadStartCommand.SIZE_UNKNOWN);
}

/// <summary>Records what the player did with the rating prompt.</summary>
public sealed class TrackRatingScreenCommand : Command<string>;

/// <summary>Records that a window was opened. The argument is the window's key.</summary>
public sealed class TrackWindowOpenCommand : Command<string>;

/// <summary>Records that a step of the tutorial was reached. Without a connection, steps are kept until there is one.</summary>
public sealed class TrackTutorialStepCommand : Command<string>;

/// <summary>Sends a record to the server's log. Records are queued until the start-up data has been processed.</summary>
public sealed class LogToServerCommand : Command<ServerRequest>;
