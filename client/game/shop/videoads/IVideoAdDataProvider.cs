/*
 * Tells whether to offer video ads and whether a feature has credits.
 */
namespace Tessary.Client.Game.Shop.VideoAds;

[Unbuilt]
public interface IVideoAdDataProvider
{
    bool ShouldShowVideoAdFeature();

    bool HasCreditsLeft(VideoAdFeature feature);
}
