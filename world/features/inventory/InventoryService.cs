namespace Tessary.World.Features;

internal static class InventoryService
{
    /// <summary>The client asks whenever its player opens the inventory.</summary>
    public static void GetItems(Turn turn, RequestInventoryServiceGetItems _)
    {
        turn.City.InventorySeen = turn.Now;
        turn.Responses.Add(InventoryFeature.Describe(turn));
    }

    public static CityMapEntityVO PlaceBuilding(Turn turn, RequestInventoryServicePlaceBuilding request)
    {
        var item = Satchel.Take(turn.City, request.itemId);
        if (item.Type != Satchel.Buildings)
            throw new RefusalException("Not a building", "Only buildings can be placed in your city.");
        return turn.Tell(Construction.PlaceStored(turn.City, item.SubType, request.x, request.y, Math.Max(1, item.Stage)));
    }

    public static void UseItem(Turn turn, RequestInventoryServiceUseItem request)
    {
        var (city, item) = (turn.City, Satchel.TakeInstant(turn.City, request.itemId));
        switch (item.Action)
        {
            case "instant_resources":
                foreach (var resource in item.Targets)
                    Treasury.Collect(city, resource, (int)((float)item.Value * Treasury.CapsOf(city).GetValueOrDefault(resource)));
                break;
            case "instant_units":
                var unit = Units.Of(city.People).Single(unit => item.Targets.Contains(unit.Template));
                city.Stock.Add(unit.BaseName, (int)item.Value * SquadOf(city, unit));
                break;
            default:
                throw new RefusalException("Not here", "This item is used somewhere else.");
        }
    }

    public static void UseItemOn(Turn turn, RequestInventoryServiceUseItemOn request)
    {
        var item = Satchel.TakeInstant(turn.City, request.itemId);
        if (!Array.Exists(Feature.All, feature => feature.UseOn(turn, item, request.targetVO)))
            throw new RefusalException("No use", "This item does nothing there, or there is nothing left to do.");
    }

    private static int SquadOf(City city, Unit unit) =>
        (ArmyRecords.Of(city).battleClusterSize + unit.Weight - 1) / unit.Weight;
}
