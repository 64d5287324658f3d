namespace Tessary.World.Features;

internal static class InventoryService
{
    public static void GetItems(Turn turn, RequestInventoryServiceGetItems _) =>
        turn.Responses.Add(InventoryFeature.Describe(turn));

    public static CityMapEntityVO PlaceBuilding(Turn turn, RequestInventoryServicePlaceBuilding request)
    {
        var item = Inventory.Take(turn.City, request.itemId);
        if (item.Type != Inventory.Buildings)
            throw new RefusalException("Not a building", "Only buildings can be placed in your city.");
        return turn.Tell(Construction.PlaceStored(turn.City, item.SubType, request.x, request.y, Math.Max(1, item.Stage)));
    }

    public static void UseItem(Turn turn, RequestInventoryServiceUseItem request)
    {
        var city = turn.City;
        var item = Inventory.TakeInstant(city, request.itemId);
        switch (item.Action)
        {
            case InstantItem.Filling:
                Fill(city, item.Targets, (float)item.Value);
                break;
            case InstantItem.FillingByGuests when GuestPeople.In(Research.ChapterOf(city)) is { } guests:
                Fill(city, guests.Goods, (float)item.Value);
                break;
            case InstantItem.Recruiting:
                var unit = Units.Of(city.People).Single(unit => item.Targets.Contains(unit.Template));
                city.Stock.Add(unit.BaseName, (int)item.Value * SquadOf(city, unit));
                break;
            default:
                throw new RefusalException("Not here", "This item is used somewhere else.");
        }
    }

    public static void UseItemOn(Turn turn, RequestInventoryServiceUseItemOn request)
    {
        var item = Inventory.TakeInstant(turn.City, request.itemId);
        if (Array.Exists(Feature.All, feature => feature.UseOn(turn, item, request.targetVO)))
            return;

        // What a player wants to shorten may have ended a moment ago.
        throw new RefusalException(
            "No use", "This item does nothing there, or there is nothing left to do.",
            item.SecondsSaved > 0 ? RefusalException.JustEnded : 0);
    }

    private static void Fill(City city, string[] resources, float share)
    {
        var caps = Treasury.CapsOf(city);
        foreach (var resource in resources)
            Treasury.Collect(city, resource, (int)(share * caps.GetValueOrDefault(resource)));
    }

    private static int SquadOf(City city, Unit unit) =>
        (ArmyRecords.Of(city).battleClusterSize + unit.Weight - 1) / unit.Weight;
}
