namespace Tessary.Client.Game.Shop.Videos;

/// <summary>
/// The network that provides the videos. Its events are raised on the main thread, with the name of the video's provider.
/// </summary>
public interface IRewardedVideoNetwork
{
    event Action<RewardedVideoError, string>? ShowFailed;

    /// <summary>Watched to the end. It comes before or after <see cref="Closed"/>.</summary>
    event Action<string>? Rewarded;

    event Action<string>? Opened;

    event Action<string>? Closed;

    event Action<bool>? AvailabilityChanged;

    void Initialize(RewardedVideoOptions options);

    /// <param name="placement">The id of the feature that it is watched for.</param>
    void ShowRewardedVideo(string placement);

    void OnApplicationPause(bool isPaused);
}

public sealed record RewardedVideoError(int Code, string Description);

/// <param name="UserId">Null before the player has a world.</param>
/// <param name="HasConsent">Whether the player has agreed to personalised ads.</param>
/// <param name="MaySellData">Whether the network may pass on the player's data.</param>
public sealed record RewardedVideoOptions(string? UserId, bool HasConsent, bool MaySellData);
