using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.Interactions.Placing;

/// <summary>Lets the player draw streets from the inventory. If the inventory has too few, the player buys the rest.</summary>
public sealed class CityMapInteractionPlaceStreetFromInventory(
    IInventoryDataProvider inventory, ICityResearchDataProvider research, CityMapPlaceScheduledStreetsFromInventoryCommand place)
    : CityMapInteractionPlaceStreet
{
    protected override int BoughtCount =>
        Math.Max(0, base.BoughtCount - (inventory.GetCityEntityItemForConfig(EntityConfig)?.Amount ?? 0));

    protected override bool CanBuild(ResourceCollection costs) =>
        BoughtCount == 0 || (base.CanBuild(costs) && research.IsEntityResearched(EntityConfig));

    protected override void SendStreets() => place.Execute();
}
