namespace Tessary.Client.Game.Shop.Videos;

/// <summary>The number of videos that the player can still watch for a feature, and the time until there will be more.</summary>
public interface IVideoAdCredits
{
    int CreditsLeft { get; set; }

    RemainingTime RemainingTimeUntilReset { get; }
}

public sealed class VideoAdCredits(int creditsLeft, int remainingSeconds) : IVideoAdCredits
{
    public int CreditsLeft { get; set; } = creditsLeft;

    public RemainingTime RemainingTimeUntilReset { get; } = new(remainingSeconds);
}

/// <summary>Credits that never run out.</summary>
public sealed class UnlimitedVideoAdCredits : IVideoAdCredits
{
    public int CreditsLeft
    {
        get => VideoAdConstants.UNLIMITED_CREDITS;
        set { }
    }

    public RemainingTime RemainingTimeUntilReset { get; } = new(VideoAdConstants.UNLIMITED_CREDITS);
}

/// <param name="AdId">The server's id for the next video of this feature.</param>
public sealed record VideoAdFeatureData(IVideoAdCredits Credits, string? AdId);
