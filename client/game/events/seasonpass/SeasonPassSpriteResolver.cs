/*
 * Finds season pictures by name and decides which source they come from. The public methods turn a
 * picture type or a resource into an asset name, and all of them end in GetAsset. There the most
 * recent season's subtype selects the season's images, then the shared season pass images; with no
 * season known, the general UI icons are used instead.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Provides the season's pictures. If a season lacks a picture, the one for all seasons is used.</summary>
public interface ISeasonPassSpritesResolver
{
    Sprite? GetEntryPointBackgroundSprite();

    Sprite? GetLevelIconSprite();

    /// <summary>Returns the icon of the season's experience or daily keys. Other resources are reported as errors.</summary>
    Sprite? GetSeasonResourceSprite(ResourceType type);

    Sprite? GetWindowBackground();

    Sprite? GetSprite(SeasonPassSprite sprite, bool isOptional);
}

public sealed class SeasonPassSpriteResolver(
    ISeasonPassDataProvider seasonPass, IAllAssetsProvider assets, IBaseSpriteResolver icons) : ISeasonPassSpritesResolver
{
    public Sprite? GetEntryPointBackgroundSprite() => GetSprite(SeasonPassSprite.QuestCardBackground, isOptional: false);

    public Sprite? GetLevelIconSprite() => GetSprite(SeasonPassSprite.Level, isOptional: false);

    public Sprite? GetSeasonResourceSprite(ResourceType type)
    {
        if (type == ResourceType.SEASON_XP)
            return GetSprite(SeasonPassSprite.Xp, isOptional: false);
        if (type == ResourceType.SEASON_DAILY_KEYS)
            return GetAsset("ui_icon_res_season_daily_keys", isOptional: false);
        // Reaching this point means a caller asked for a resource that has no season icon. The
        // error is recorded and the caller gets null.
        ErrorTracking.RecordException("UnknownSeasonPassResource", $"Resource {type} is not a known season pass resource.");
        return null;
    }

    public Sprite? GetWindowBackground() => GetAsset("window_background", isOptional: false);

    /// <summary>
    /// A type without a name has no asset to look up, so the result is null and no error is
    /// recorded here.
    /// </summary>
    public Sprite? GetSprite(SeasonPassSprite sprite, bool isOptional) =>
        SeasonPassConstants.GetStringFromType(sprite) is { } name ? GetAsset(name, isOptional) : null;

    private Sprite? GetAsset(string name, bool isOptional)
    {
        // This pattern fails only if there is no season at all; a season whose subtype is null
        // still passes.
        if (seasonPass.GetMostRecentSeason() is not { SubType: var season })
        {
            var icon = icons.GetUiIcon(name);
            if (icon is null)
            {
                ErrorTracking.RecordException(
                    "SeasonPassAssetResolveWithoutSeason",
                    $"Trying to resolve season pass asset '{name}' without active season.");
            }

            return icon;
        }

        // The manifest is asked first, so a season needs to ship only the pictures that differ.
        // The shared lookup takes no subtype.
        return assets.IsAssetInManifest(name, AssetbundleConstants.EVENT_BUNDLE_IMAGES_NAME, season)
            ? assets.GetSprite(name, AssetbundleConstants.EVENT_BUNDLE_IMAGES_NAME, season, isOptional)
            : assets.GetSprite(name, AssetbundleConstants.SEASON_PASS_SHARED_NAME, "", isOptional);
    }
}
