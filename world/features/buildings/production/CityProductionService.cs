namespace Tessary.World.Features;

internal static class CityProductionService
{
    public static void StartProduction(Turn turn, RequestCityProductionServiceStartProduction request) =>
        Production.Start(turn.City, request.entityId, request.option, request.amount);

    public static void StartProductions(Turn turn, RequestCityProductionServiceStartProductions request)
    {
        foreach (var id in request.buildingIds ?? [])
            Production.Start(turn.City, id, request.option, request.amount);
    }

    public static void InstantStart(Turn turn, RequestCityProductionServiceInstantStart request) =>
        Production.Start(turn.City, request.entityId, request.option, request.amount, withDiamonds: true);

    public static void InstantFinish(Turn turn, RequestCityProductionServiceInstantFinish request) =>
        Production.Hurry(turn.City, Awaited(turn, request.entityId));

    public static void CancelProduction(Turn turn, RequestCityProductionServiceCancelProduction request) =>
        Production.Cancel(turn.City, Awaited(turn, request.entityId), request.slotId);

    public static void DiscardProduction(Turn turn, RequestCityProductionServiceDiscardProduction request) =>
        Production.Discard(turn.City, Awaited(turn, request.entityId));

    public static void PickupProduction(Turn turn, RequestCityProductionServicePickupProduction request) =>
        Pickup(turn, request.entityIds);

    public static List<CityEntityResourceVO> PickupProductionDetails(
        Turn turn, RequestCityProductionServicePickupProductionDetails request) => Pickup(turn, request.entityIds);

    public static ProductionQueueVO GetProductionQueue(Turn turn, RequestCityProductionServiceGetProductionQueue request)
    {
        var building = turn.City.Buildings.Find(
            each => each.Blueprint.Design.HasQueue && BlueprintRecords.QueueOf(each.Blueprint.Design) == request.queueId);
        return building is null ? new() { id = request.queueId ?? "", slots = [] } : BuildingRecords.QueueOf(turn.City, building);
    }

    // The player collects from many buildings with one swipe. So a building with nothing to collect is no reason for a refusal.
    private static List<CityEntityResourceVO> Pickup(Turn turn, List<int>? ids) => (ids ?? []).ConvertAll(id => Pickup(turn, id));

    private static CityEntityResourceVO Pickup(Turn turn, int id) => new()
    {
        entityId = Awaited(turn, id),
        cityResource = Resources.Record(
            turn.City.Buildings.Find(each => each.Id == id) is { } building ? Production.Pickup(turn.City, building) : []),
    };

    private static int Awaited(Turn turn, int id)
    {
        turn.Awaited.Add(id);
        return id;
    }
}
