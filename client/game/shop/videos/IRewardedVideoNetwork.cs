namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Whoever brings the videos. Its events come on the main thread, with the name of who served the video.</summary>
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
/// <param name="HasConsent">To ads chosen by what the player does elsewhere.</param>
/// <param name="MaySellData">Whether what it learns of the player may be passed on.</param>
public sealed record RewardedVideoOptions(string? UserId, bool HasConsent, bool MaySellData);
