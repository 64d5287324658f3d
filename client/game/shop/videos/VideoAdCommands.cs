/*
 * Declares the commands of the video ads with the types of their arguments; VideoAdConfiguration
 * binds them to methods of VideoAdController, whose parameters must match.
 */
namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdInitializeAdNetworkCommand : Command;

public sealed class VideoAdShowVideoAdCommand : Command<IVideoAdContext>;

public sealed class SaveGamePausedTimeCommand : Command<DateTime>;

public sealed class RequestVideoAdFeaturesCommand : Command;

public sealed class VideoAdTrackVideoAdCommand : Command<VideoAdFeature, VideoAdTrackingAction>;

public sealed class BuildersBonusHighlightClearedCommand : Command;
