/*
 * Places trails out of an inventory bound to hold two of them, with no coins to pay for more.
 */
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class PlaceItemTests() : TouchTest(container => Actor.Bind<IInventoryDataProvider>(container)
    .Answer("GetCityEntityItemForConfig", Actor.Of<ICityEntityItem>().Answer("Id", 9).Answer("Amount", 2).As<ICityEntityItem>()))
{
    [Fact]
    public void Only_the_streets_that_the_inventory_lacks_cost_anything()
    {
        // With zero coins, the trails at (23, 7) and (24, 7) use up the two items and can still be
        // accepted, while a third at (25, 7) would have to be bought and so disables the accept
        // button.
        Mayor.Get<IResourcesModelSetters>().UpdateResource(new Resource(ResourceType.MONEY, 0));
        Enter(CityActionState.PLACE_ITEM, "S_Humans_Trail");
        Drag((Selected!.Position.X, Selected.Position.Y), (23, 7));
        Host.PressKey(Key.Enter);
        Tap(24, 7);
        Assert.Equal((CityActionState.PLACE_STREET_FROM_INVENTORY, true), (Mode, CanAccept));
        Tap(25, 7);
        Assert.False(CanAccept);
    }
}
