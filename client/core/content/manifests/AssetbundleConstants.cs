/*
 * Fixes bundle names as compile-time constants, so another assembly that uses one keeps the old
 * text until it is rebuilt.
 */
namespace Tessary.Client.Core.Content.Manifests;

/// <summary>The names of bundles that several features use.</summary>
public static class AssetbundleConstants
{
    public const string EVENT_BUNDLE_IMAGES_NAME = "eventimages";
    public const string EVENT_BUNDLE_IMAGES_POOL_NAME = "eventimages_pool";
    public const string ICON_ASSET_BUNDLE_NAME = "effect_config_icons";
    public const string SEASON_PASS_SHARED_NAME = "seasonpass_shared";
    public const string FOCUS_MARKER_BUNDLE = "focus_marker";
}
