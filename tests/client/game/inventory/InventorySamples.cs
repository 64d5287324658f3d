/*
 * Supplies ready-made values through static methods marked with Sample. Most are built on the spot
 * without a running game, while the spells are read from the client that is passed in.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class InventorySamples
{
    [Sample]
    public static List<IInventoryItem> Items() => [];

    /// <summary>
    /// Named because the empty list above has the same return type. Its content depends on what the
    /// client's inventory holds when called.
    /// </summary>
    [Sample("SpellInfo")]
    public static List<IInventoryItem> Spells(TestClient client) =>
        [.. client.Get<IInventoryDataProvider>().GetSpellItems()];

    [Sample]
    public static DisenchantConfirmationPopupParam Disenchanted() => new(Actor.Of<IInventoryItem>().As<IInventoryItem>(), null);

    [Sample]
    public static TeleportSpellConfirmationContent.Parameter Teleported() => new(
        new CityEntityConfig(new() { id = "R_Humans_Residential_1", name = "Residence", type = "residential" }), () => { },
        IsEnchanted: true);

    [Sample]
    public static TimeReductionWindowParameter Timer() =>
        new CityEntityConstructionTimeReductionParameter(CitySamples.Residence());
}
