namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Shows videos in a window of the game's own, which tells it how the player left.</summary>
public interface IMockupVideoAdAgent
{
    void StartMockupAd(string placement);

    void FinishMockupAd();

    void ErrorDuringLoadOfAd();

    void CloseMockupAd();
}
