/*
 * Takes a name prefix from the waypoint's config and loads one numbered sprite for each image. An
 * image is hidden if neither the theme nor the fallback has a sprite for it.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Shows pictures of the region in which the waypoint lies.</summary>
public sealed class WaypointBackgroundView : Component
{
    private const string FALLBACK_BG = "camp",
        Bundle = FellowshipAdventureConstants.FELLOWSHIP_ADVENTURE_BACKGROUNDS_ASSETBUNDLE_NAME;

    [Wired] private readonly Image[] backgroundImages = [];

    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly IFellowshipAdventureWaypointDataProvider configs = null!;

    public void SetupBackground(IWaypoint waypoint)
    {
        // An unknown waypoint and one without a theme both use the fallback prefix.
        var theme = configs.GetConfig(waypoint.Id) is { Theme: not FellowshipAdventureWaypointTheme.NONE } config
            ? config.WaypointBackgroundAssetId
            : FALLBACK_BG;
        foreach (var (index, image) in backgroundImages.Index())
        {
            // Sprite numbers start at 1: for "lake", the image at index 0 tries "lake_1" and then
            // "camp_1".
            image.Sprite = assets.GetSpriteIfAvailable($"{theme}_{index + 1}", Bundle)
                ?? assets.GetSpriteIfAvailable($"{FALLBACK_BG}_{index + 1}", Bundle);
            image.Node.SetActive(image.Sprite is not null);
        }
    }
}
