using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Streets;

/// <summary>
/// Collects the streets that the player draws. When the player confirms them, they appear in the city immediately, and the server
/// is informed.
/// </summary>
public sealed class PlaceStreetsController(
    IScheduledStreetsModelSetter scheduled,
    IOwnStreetDataProvider streets,
    ICityEntitiesModelSetters cityModel,
    IInventoryDataProvider inventory) : QuorController
{
    public void ScheduleStreet(ICityEntity entity) => scheduled.ScheduledStreet(entity);

    public void RevertStreet() => scheduled.RevertLastStreet();

    public void RevertAllStreets() => scheduled.RevertAllStreets();

    public void PlaceScheduledStreets() => Place(streets.GetScheduledStreets(), null);

    /// <summary>
    /// Builds the planned streets from the inventory. Streets that the inventory lacks are bought, at the costs shown to the
    /// player.
    /// </summary>
    public void PlaceScheduledStreetsFromInventory()
    {
        if (streets.GetScheduledStreets() is [var first, ..] plan)
            Place(plan, inventory.GetCityEntityItemForConfig(first.CityEntityConfig));
    }

    private void Place(List<ICityEntity> plan, IInventoryItem? item)
    {
        List<ServerRequest> requests = [];
        if (item is not null)
        {
            foreach (var street in plan.Take(item.Amount))
                requests.Add(new RequestInventoryServicePlaceBuilding(item.Id, street.Position.X, street.Position.Y));
            requests.Add(new RequestInventoryServiceGetItems());
        }

        if (plan.Skip(item?.Amount ?? 0).Select(Construction).ToList() is { Count: > 0 } bought)
            requests.Add(new RequestCityMapServiceReplaceBuildings(bought));
        scheduled.RevertAllStreets();
        var replaced = plan.ConvertAll(street => streets.GetPlacedStreetAtPosition(street.Position));
        var removed = replaced.OfType<ICityEntity>().ToList();
        removed.ForEach(cityModel.RemoveCityEntity);
        plan.ForEach(cityModel.AddCityEntity);
        if (requests.Count > 0)
        {
            SendForVerdict(
                [.. requests],
                isGranted => TakeBackUnless(isGranted, plan, replaced),
                onLost: () => removed.ForEach(street => cityModel.TakeBackRemoval(street.Id)));
        }
    }

    // Removes the streets that the server did not build, and puts the old streets back.
    private void TakeBackUnless(bool isGranted, List<ICityEntity> plan, List<ICityEntity?> replaced)
    {
        foreach (var (street, before) in plan.Zip(replaced))
        {
            if (isGranted || !street.IsNewEntity)
                continue;
            cityModel.RemoveCityEntity(street);
            if (before is not null)
                cityModel.AddCityEntity(before);
        }
    }

    private ConstructionRequestVO Construction(ICityEntity street) => new()
    {
        cityEntityId = street.ConfigId,
        x = street.Position.X,
        y = street.Position.Y,
        cityMapEntityId = streets.GetPlacedStreetAtPosition(street.Position)?.Id ?? CityEntity.UNDEFINED_ID,
    };
}
