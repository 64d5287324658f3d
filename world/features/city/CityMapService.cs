namespace Tessary.World.Features;

internal static class CityMapService
{
    public static List<CityMapEntityVO> PlaceBuilding(Turn turn, RequestCityMapServicePlaceBuilding request) =>
        [turn.Tell(Construction.Place(turn.City, request.cityEntityId, request.x, request.y))];

    public static List<CityMapEntityVO> PlaceBuildingForPremium(
        Turn turn, RequestCityMapServicePlaceBuildingForPremium request) =>
        [turn.Tell(Construction.Place(turn.City, request.cityEntityId, request.x, request.y, withDiamonds: true))];

    public static List<CityMapEntityVO> UpgradeBuilding(Turn turn, RequestCityMapServiceUpgradeBuilding request)
    {
        Construction.Move(turn.City, request.cityMapId, request.x, request.y);
        Construction.Upgrade(turn.City, request.cityMapId);
        return [turn.Tell(request.cityMapId)];
    }

    public static List<CityMapEntityVO> UpgradeBuildingForPremium(
        Turn turn, RequestCityMapServiceUpgradeBuildingForPremium request)
    {
        Construction.Move(turn.City, request.cityMapId, request.x, request.y);
        Construction.Upgrade(turn.City, request.cityMapId, withDiamonds: true);
        return [turn.Tell(request.cityMapId)];
    }

    public static List<CityMapEntityVO> CancelUpgrade(Turn turn, RequestCityMapServiceCancelUpgrade request)
    {
        Construction.CancelUpgrade(turn.City, request.buildingId);
        if (request is { x: { } x, y: { } y })
            Construction.Move(turn.City, request.buildingId, x, y);
        return [turn.Tell(request.buildingId)];
    }

    public static CityMapEntityVO ReduceConstructionTime(Turn turn, RequestCityMapServiceReduceConstructionTime request)
    {
        Construction.Hurry(turn.City, request.cityMapEntityId, request.displayedPremiumCosts);
        return turn.Tell(request.cityMapEntityId);
    }

    // The client ignores the building in this answer. So the building is sent a second time, after the answer.
    public static List<CityMapEntityVO> MoveBuilding(Turn turn, RequestCityMapServiceMoveBuilding request)
    {
        Construction.Move(turn.City, request.cityMapId, request.x, request.y);
        turn.Awaited.Add(request.cityMapId);
        return [BuildingRecords.Of(turn.City, turn.City.Get(request.cityMapId), turn.PlayerId)];
    }

    public static void MoveBuildings(Turn turn, RequestCityMapServiceMoveBuildings request)
    {
        foreach (var move in request.moveBuildingVOs?.OfType<MoveBuildingRequestVO>() ?? [])
            Construction.Move(turn.City, move.buildingId, move.newX, move.newY);
    }

    public static List<CityMapEntityVO> RemoveBuilding(Turn turn, RequestCityMapServiceRemoveBuilding request) =>
        Affected(turn, () => Construction.Sell(turn.City, request.cityMapId));

    /// <summary>Returns the new streets, and then the buildings that the streets have connected.</summary>
    public static List<List<CityMapEntityVO>> ReplaceBuildings(Turn turn, RequestCityMapServiceReplaceBuildings request)
    {
        var streets = new List<CityMapEntityVO>();
        var connected = Affected(turn, () =>
        {
            foreach (var street in request.buildData?.OfType<ConstructionRequestVO>() ?? [])
                streets.Add(turn.Tell(Construction.Pave(turn.City, street.cityEntityId, street.x, street.y)));
        });
        return [streets, connected];
    }

    public static void UnlockArea(Turn turn, RequestCityMapServiceUnlockArea request) =>
        Expansions.Unlock(turn.City, request.x, request.y, request.type, request.usePremium);

    /// <summary>Sends the buildings under construction, to correct the client's timers.</summary>
    public static void Update(Turn turn, RequestCityMapServiceUpdate _) => turn.Awaited.UnionWith(
        turn.City.Buildings.Where(building => building.Activity == Activity.UnderConstruction).Select(building => building.Id));

    private static List<CityMapEntityVO> Affected(Turn turn, Action change)
    {
        var before = turn.City.Buildings.ToHashSet();
        change();
        return turn.City.Buildings.FindAll(each => !before.Contains(each) && !turn.Told.Contains(each.Id))
            .ConvertAll(each => turn.Tell(each.Id));
    }
}
