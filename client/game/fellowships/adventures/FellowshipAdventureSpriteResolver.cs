/*
 * Builds sprite names from a waypoint's type and state, or from a path id, and asks the asset
 * provider for them. Marker, stump, checkmark and active path sprites go through Load, while the
 * pictures for no path and for an inactive path come from the path images. PostfixOf turns a state
 * into a suffix, and its caller chooses the suffix for a completed waypoint.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.Fellowships.Adventures;

public interface IFellowshipAdventureSpriteResolver
{
    Sprite? GetFellowshipAdventureWaypointIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    /// <summary>Returns the lower part of the icon for a place where paths meet. Returns null for other places.</summary>
    Sprite? GetFellowshipAdventureWaypointStumpIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    /// <summary>Returns null for waypoints that look like a flag, because they have no checkmark.</summary>
    Sprite? GetFellowshipAdventureCheckmark(IWaypoint? waypoint, IWaypointConfig waypointConfig);

    Sprite? GetFellowshipAdventureSelectedPathIcon(string? pathId, bool isActive);
}

public sealed class FellowshipAdventureSpriteResolver(IAllAssetsProvider assets) : IFellowshipAdventureSpriteResolver
{
    private const string FELLOWSHIP_ADVENTURE_BUNDLE_NAME = "fellowship_adventure_waypoints";
    private const string FELLOWSHIP_ADVENTURE_PATH_IMAGES = "fa_path_images";
    private const string ACTIVE_POSTFIX = "_active", DEACTIVATED_POSTFIX = "_deactivated";
    private const string LOCKED_POSTFIX = "_locked", SOLVED_POSTFIX = "_solved";
    private const string NONE_PATH_SPRITE_NAME = "ui_icon_x", SWITCH_BASE = "switch", PIN_POSTFIX = "_pin";

    /// <summary>
    /// A completed "switch_circle" with a theme gives "switch_circle_solved". A null waypoint gives
    /// the bare type name, because PostfixOf maps a null state to no suffix.
    /// </summary>
    public Sprite? GetFellowshipAdventureWaypointIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig) =>
        Load(waypointConfig.Type.Name + (waypointConfig.IsFlagTypeNode() ? "" : PostfixOf(waypoint?.State, SOLVED_POSTFIX)));

    /// <summary>
    /// A completed switch uses the same stump as an unlocked one, "switch_active_pin"; a locked one
    /// uses "switch_locked_pin".
    /// </summary>
    public Sprite? GetFellowshipAdventureWaypointStumpIcon(IWaypoint? waypoint, IWaypointConfig waypointConfig) =>
        waypoint is not null && waypointConfig.Type.IsSwitch()
            ? Load(SWITCH_BASE + PostfixOf(waypoint.State, ACTIVE_POSTFIX) + PIN_POSTFIX)
            : null;

    public Sprite? GetFellowshipAdventureCheckmark(IWaypoint? waypoint, IWaypointConfig waypointConfig) =>
        waypointConfig.Type.GetCheckmarkName() is { } name ? Load($"ui_icon_{name}_checkmark") : null;

    /// <summary>
    /// The arm for a null or empty id has to come first, or an empty id would be looked up as a
    /// bare "_active" or "_deactivated".
    /// </summary>
    public Sprite? GetFellowshipAdventureSelectedPathIcon(string? pathId, bool isActive) => (pathId, isActive) switch
    {
        (null or "", _) => assets.GetUISprite(NONE_PATH_SPRITE_NAME, FELLOWSHIP_ADVENTURE_PATH_IMAGES),
        (_, true) => Load(pathId + ACTIVE_POSTFIX),
        _ => assets.GetUISprite(pathId + DEACTIVATED_POSTFIX, FELLOWSHIP_ADVENTURE_PATH_IMAGES),
    };

    private static string PostfixOf(WaypointState? state, string whenCompleted) => state switch
    {
        WaypointState.LOCKED => LOCKED_POSTFIX,
        WaypointState.UNLOCKED => ACTIVE_POSTFIX,
        WaypointState.COMPLETED => whenCompleted,
        _ => "",
    };

    private Sprite? Load(string name) => assets.GetUISprite(name, FELLOWSHIP_ADVENTURE_BUNDLE_NAME);
}
