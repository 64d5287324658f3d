namespace Tessary.Client.Game.Shop.VideoAds;

public interface IVideoAdDataProvider
{
    bool ShouldShowVideoAdFeature();

    bool HasCreditsLeft(VideoAdFeature feature);
}
