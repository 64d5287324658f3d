/*
 * Carries the feature alone as the context of a video ad.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

public sealed record DefaultVideoAdContext(VideoAdFeature Feature) : IVideoAdContext
{
    public VideoAdFeature GetFeature() => Feature;
}
