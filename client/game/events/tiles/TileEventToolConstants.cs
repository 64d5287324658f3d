/*
 * Lookup tables for the tile events, most of them keyed by theme, which is the SubType of the
 * active event. A shop card looks up its theme in ResourceToFlyingTargetMapping to learn which
 * icons to launch and where to. The help tooltips call GetToolTipImageName, which accepts only
 * themes that have an entry in that same map. A new theme therefore needs an entry in each map
 * keyed by theme, or the lookups for it fail.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.FlyingIcons;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Tiles;

/// <summary>Constants of the tile events, in which the player uses tools to uncover a board.</summary>
public static class TileEventToolConstants
{
    public const string STATE_CONSTRAINT = "state", ACTIVE_CONSTRAINT = "active", POSITION_CONSTRAINT = "position",
        TARGET_POSITION_CONSTRAINT = "target", BLOCKING_STATE_CONSTRAINT = "blocking_state", COLUMN_UP = "column_up",
        COLUMN_DOWN = "column_down", RADIUS = "radius";

    /// <summary>
    /// Compared with the event's SubType and also used as the start of help picture names, so
    /// changing a value affects both the lookups and the pictures.
    /// </summary>
    public const string TILE_AMUNI = "tile_amuni", TILE_MISTYFOREST = "tile_mistyforest";

    /// <summary>The time in which overlays and highlights appear or disappear, in seconds.</summary>
    public const float FADE_DURATION = 0.2f;

    /// <summary>
    /// Used as it is for one theme and copied as the base of the other, so an entry added here
    /// reaches both themes.
    /// </summary>
    private static readonly Dictionary<ResourceType, FlyingBlimpTargetEnum> ResourceToFlyingTargetMappingMistyForest = new()
    {
        [ResourceType.TILE_EVENT_TOOL_SINGLE] = FlyingBlimpTargetEnum.TileToolTarget,
        [ResourceType.TILE_EVENT_TOOL_COLUMN] = FlyingBlimpTargetEnum.TileToolColumn,
        [ResourceType.TILE_EVENT_TOOL_ADJACENT] = FlyingBlimpTargetEnum.TileToolAdjacent,
        [ResourceType.EVENT_PAYBACK] = FlyingBlimpTargetEnum.EventPayback,
    };

    /// <summary>
    /// Copies the four entries above and adds a fifth. Static fields are initialized from top to
    /// bottom, so this one must stay below the map it copies and above the public map that uses it.
    /// </summary>
    private static readonly Dictionary<ResourceType, FlyingBlimpTargetEnum> ResourceToFlyingTargetMappingAmuni =
        new(ResourceToFlyingTargetMappingMistyForest)
        {
            [ResourceType.TILE_EVENT_REVEAL_CHARGE] = FlyingBlimpTargetEnum.TileReveal,
        };

    /// <summary>For each theme, the resources whose icons fly off the board, and where each icon flies.</summary>
    public static readonly IReadOnlyDictionary<string, IReadOnlyDictionary<ResourceType, FlyingBlimpTargetEnum>>
        ResourceToFlyingTargetMapping = new Dictionary<string, IReadOnlyDictionary<ResourceType, FlyingBlimpTargetEnum>>
        {
            [TILE_AMUNI] = ResourceToFlyingTargetMappingAmuni,
            [TILE_MISTYFOREST] = ResourceToFlyingTargetMappingMistyForest,
        };

    public static readonly IReadOnlyDictionary<string, Dialog> EventNameToShopDialogNameMapping = new Dictionary<string, Dialog>
    {
        [TILE_AMUNI] = DialogConstants.TileAmuniToolShop,
        [TILE_MISTYFOREST] = DialogConstants.TileMistyForestToolShop,
    };

    /// <summary>
    /// Endings of the picture names. GetToolTipImageName puts the theme and an underscore before
    /// them. A type without an entry, such as EVENT_PAYBACK, gets null instead of a name.
    /// </summary>
    private static readonly Dictionary<ResourceType, string> HelpPages = new()
    {
        [ResourceType.TILE_EVENT_TOOL_SINGLE] = "tab2_instruction1",
        [ResourceType.TILE_EVENT_TOOL_COLUMN] = "tab2_instruction2",
        [ResourceType.TILE_EVENT_TOOL_ADJACENT] = "tab2_instruction3",
        [ResourceType.TILE_EVENT_REVEAL_CHARGE] = "tab5_instruction3",
    };

    /// <summary>
    /// Builds a new dictionary at each read, so Translation.Of runs when the text is needed and not
    /// once when the class loads. Keep the result if several texts are needed.
    /// </summary>
    public static IReadOnlyDictionary<string, string> EventToToolTooltipNameMapping => new Dictionary<string, string>
    {
        [TILE_AMUNI] = Translation.Of("Clear the dust from this tile before recovering this Tool."),
        [TILE_MISTYFOREST] = Translation.Of("Clear the fog from this tile before recovering this Tool."),
    };

    public static IReadOnlyDictionary<string, string> EventToCurrencyTooltipNameMapping => new Dictionary<string, string>
    {
        [TILE_AMUNI] = Translation.Of("Clear the dust from this tile before excavating the Amuni Knowledge."),
        [TILE_MISTYFOREST] = Translation.Of("Clear the fog from this tile before recovering this Friendly Spirit."),
    };

    /// <summary>
    /// Title comes first and description second. Both are strings, so the compiler would not notice
    /// if they were swapped.
    /// </summary>
    public static IReadOnlyDictionary<string, (string Title, string Description)> EventToWeightedRewardToTooltipNameMapping =>
        new Dictionary<string, (string, string)>
        {
            [TILE_AMUNI] = (
                Translation.Of("Buried Treasure"),
                Translation.Of("Clear the dust from this tile before recovering this Buried Treasure.")),
            [TILE_MISTYFOREST] = (
                Translation.Of("Lost Item"), Translation.Of("Clear the fog from this tile before recovering this Lost Item.")),
        };

    /// <summary>The name of the picture that explains a resource of the event, such as "tile_amuni_tab2_instruction1".</summary>
    public static string? GetToolTipImageName(string subType, ResourceType type) =>
        ResourceToFlyingTargetMapping.ContainsKey(subType) && HelpPages.TryGetValue(type, out var page)
        ? $"{subType}_{page}" : null;
}
