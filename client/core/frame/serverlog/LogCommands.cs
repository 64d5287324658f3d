using Tessary.Api;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Frame.ServerLog;

public sealed class TrackAppLifecycleCommand : Command<AppLifecycleState>;

/// <summary>The seconds that the city took to load.</summary>
public sealed class TrackGameLoginCommand : Command<int>;

public sealed class LogServiceTrackStartupStepCommand : Command<StartupTrackingStep>;

public sealed class TrackAttributionEventCommand : Command<AttributionEventType>;

public sealed class TrackAttributionEventWithCallbackParameterCommand : Command<AttributionEventType, string, string>;

/// <summary>With the market and the id of the player whom it is about.</summary>
public sealed class TrackAttributionEventWithUserParameter : Command<AttributionEventType, Market, int>;

public sealed class CollectAndTrackUsedSpaceCommand : Command;

/// <summary>What is downloaded, and its size in megabytes.</summary>
public sealed class TrackDownloadStartCommand : Command<DownloadCategory, int>
{
    public const int SIZE_UNKNOWN = -1;

    public void Execute(DownloadCategory category) => Execute(category, SIZE_UNKNOWN);
}

/// <summary>What was downloaded, the retries and milliseconds it took, and its size in megabytes.</summary>
public sealed class TrackDownloadFinishCommand : Command<DownloadCategory, int, int, int>
{
    public void Execute(DownloadCategory category, int retries, int elapsedTime) =>
        Execute(category, retries, elapsedTime, TrackDownloadStartCommand.SIZE_UNKNOWN);
}

/// <summary>A downloaded static table was handed to the disk cache.</summary>
public sealed class TrackStaticDataCachedCommand : Command;

/// <summary>What was being downloaded, why it stopped, and the megabytes that had arrived.</summary>
public sealed class TrackDownloadStopCommand : Command<DownloadCategory, DownloadStopReason, int>
{
    public void Execute(DownloadCategory category, DownloadStopReason reason) =>
        Execute(category, reason, TrackDownloadStartCommand.SIZE_UNKNOWN);
}

/// <summary>What the player did with the rating prompt.</summary>
public sealed class TrackRatingScreenCommand : Command<string>;

/// <summary>A window whose opening the server counts, by its key.</summary>
public sealed class TrackWindowOpenCommand : Command<string>;

/// <summary>A step of the tutorial was reached. Steps without a connection are kept until there is one.</summary>
public sealed class TrackTutorialStepCommand : Command<string>;

/// <summary>A feature's own record. What comes before the start-up data waits for it.</summary>
public sealed class LogToServerCommand : Command<ServerRequest>;
