/*
 * Passes a chapter's banner sprite, which may be null, to an image.
 */
namespace Tessary.Client.Game.Research.Tree;

public sealed class TechTreeSectionBannerView : Component
{
    [Wired] private readonly Image banner = null!;

    public void UpdateBanner(Sprite? sprite) => banner.Sprite = sprite;
}
