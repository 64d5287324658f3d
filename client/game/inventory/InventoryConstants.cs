/*
 * Names the effect actions that GetItemResourceTypes compares with an effect's Action.
 */
namespace Tessary.Client.Game.Inventory;

public static class InventoryConstants
{
    public const string INSTANT_ITEM_RESOURCES_ACTION = "instant_resources",
        INSTANT_GUEST_RACE_ACTION = "instant_guest_race_resources";
}
