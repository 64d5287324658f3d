namespace Tessary.Client.Game.Shop.Videos;

/// <summary>An ad network that shows videos. The string in an event is the name of the video's provider.</summary>
public interface IRewardedVideoNetwork
{
    event Action<RewardedVideoError, string>? ShowFailed;

    /// <summary>The player has watched the video to its end. Raised before or after <see cref="Closed"/>.</summary>
    event Action<string>? Rewarded;

    event Action<string>? Opened;

    event Action<string>? Closed;

    event Action<bool>? AvailabilityChanged;

    void Initialize(RewardedVideoOptions options);

    /// <param name="placement">The id of the feature for which the player watches the video.</param>
    void ShowRewardedVideo(string placement);

    void OnApplicationPause(bool isPaused);
}

public sealed record RewardedVideoError(int Code, string Description);

/// <param name="UserId">Null until the player has logged in to a game world.</param>
/// <param name="HasConsent">Whether personalised ads are allowed.</param>
/// <param name="MaySellData">Whether the ad network may pass on the player's data.</param>
public sealed record RewardedVideoOptions(string? UserId, bool HasConsent, bool MaySellData);
