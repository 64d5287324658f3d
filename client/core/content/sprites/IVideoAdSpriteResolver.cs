using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Core.Content.Sprites;

public interface IVideoAdSpriteResolver
{
    /// <summary>A clock once the feature's credits are used up.</summary>
    Sprite? GetVideoAdButtonIcon(VideoAdFeature feature);

    Sprite? GetResearchKpRewardIcon();

    Sprite? GetBuildersBonusIndicatorIcon();

    Sprite? GetBuildersBonusBlimpIcon();
}
