namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdAvailabilityChangedSignal : Signal<VideoAdAvailabilityChangedSignal, bool>;

public sealed class VideoAdCreditsChangedSignal : Signal<VideoAdCreditsChangedSignal>;

/// <summary>A window has shown (true) or hidden (false) its button for the video ad of the given feature.</summary>
public sealed class VideoAdButtonVisibilityChangedSignal : Signal<VideoAdButtonVisibilityChangedSignal, bool, VideoAdFeature>;
