/*
 * Keys that link icons to targets: a target registers under one value, and the controller looks up
 * its position by that value.
 */
namespace Tessary.Client.Game.Hud.FlyingIcons;

/// <summary>Where an icon can fly to.</summary>
public enum FlyingBlimpTargetEnum
{
    /// <summary>
    /// Has the value 0, so a field of this type that is left unset means this target.
    /// </summary>
    SpireMiniProgressBar,
    GoodsIcon,
    InventorySpellFragments,
    TileToolTarget,
    TileToolColumn,
    TileToolAdjacent,
    EventPayback,
    EventCurrency,
    CraftingCombiningCatalystUI,
    ResourcesIcon,
    TileEventCenter,
    CauldronWitchPointsCounter,
    TileReveal,
    SeasonPassDailyKey,
}
