namespace Tessary.Client.Game.Shop.Videos;

public sealed class VideoAdAvailabilityChangedSignal : Signal<VideoAdAvailabilityChangedSignal, bool>;

public sealed class VideoAdCreditsChangedSignal : Signal<VideoAdCreditsChangedSignal>;

/// <summary>A window showed (true) or hid its button for such a video.</summary>
public sealed class VideoAdButtonVisibilityChangedSignal : Signal<VideoAdButtonVisibilityChangedSignal, bool, VideoAdFeature>;
