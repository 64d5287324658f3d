/*
 * Chooses the sprites for video ads from the general sprites and the resource sprites. The
 * button's icon depends on whether the feature has credits left, and the two icons of the
 * builders' bonus depend on the player's race, which becomes part of the sprite's name.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop.Videos;

public interface IVideoAdSpriteResolver
{
    /// <summary>Returns the icon of video ads, or a clock if the player must wait for the feature's next video.</summary>
    Sprite? GetVideoAdButtonIcon(VideoAdFeature feature);

    Sprite? GetResearchKpRewardIcon();

    Sprite? GetBuildersBonusIndicatorIcon();

    Sprite? GetBuildersBonusBlimpIcon();
}

public sealed class VideoAdSpriteResolver(
    IVideoAdDataProvider videoAds,
    IBaseSpriteResolver sprites,
    IResourceSpriteResolver resources,
    IOwnPlayerModelDataProvider player) : IVideoAdSpriteResolver
{
    /// <summary>
    /// Checks the credits at the time of the call, so a view must ask again after they change.
    /// </summary>
    public Sprite? GetVideoAdButtonIcon(VideoAdFeature feature) => videoAds.HasCreditsLeft(feature)
        ? sprites.GetUiIcon("ui_icon_videoads")
        : resources.GetSpriteForResource(ResourceType.Building.TIME);

    public Sprite? GetResearchKpRewardIcon() => sprites.GetResearchIcon();

    public Sprite? GetBuildersBonusIndicatorIcon() => sprites.GetUiIcon($"ui_icon_worker_video_ads_{player.Race}");

    public Sprite? GetBuildersBonusBlimpIcon() => sprites.GetUIIconFromResources($"worker-{player.Race}");
}
