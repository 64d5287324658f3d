/*
 * Holds the folder and name parts from which icon names and paths are put together.
 */
namespace Tessary.Client.Core.Content.Sprites;

public static class SpriteProviderConstants
{
    public const string NUMERALS = "1234567890";
    public const string RESOURCE_ICONS_PATH = "ui/icons/";
    public const string ICON_PREFIX = "ui_icon_";
    public const string BACKGROUND_PREFIX = "ui_background_";
    public const string RESOURCE_ICON_PREFIX = ICON_PREFIX + "res_";
    public const string INSTANT_ITEM_ID_PREFIX = "ins";
    /// <summary>
    /// An icon name without its folder, because GetUiIcon adds the folder itself. The constant
    /// below is the whole path, "ui/icons/ui_icon_res_unknown".
    /// </summary>
    public const string FALLBACK_SPRITE_PATH = RESOURCE_ICON_PREFIX + "unknown";
    public const string FALLBACK_SPRITE_FULL_RESOURCES_PATH = RESOURCE_ICONS_PATH + FALLBACK_SPRITE_PATH;
    public const string TECH_RESEARCH_ICON = ICON_PREFIX + "tech_research";
    public const string BUILDING_SPRITE = RESOURCE_ICON_PREFIX + "building_requirement";
}
