namespace Tessary.World.Game;

/// <summary>Describes a city's buildings to the client. Times are in seconds from now.</summary>
internal static class BuildingRecords
{
    public static CityMapVO MapOf(City city, int playerId) => new()
    {
        unlocked_areas = city.Land.ConvertAll(corner =>
            new CityMapUnlockedAreaVO { x = corner.X, y = corner.Y, width = Grid.Square, length = Grid.Square }),
        entities = city.Buildings.ConvertAll(building => Of(city, building, playerId)),
    };

    public static CityMapEntityVO Of(City city, Building building, int playerId) => new()
    {
        id = building.Id,
        cityentity_id = building.BlueprintId,
        type = BlueprintRecords.TypeOf(building.Blueprint.Role),
        level = building.Blueprint.Level,
        stage = building.Stage,
        connectionCount = building.Company,
        player_id = playerId,
        x = building.X,
        y = building.Y,
        connected = building.IsConnected,
        unpacked = building.IsUnpacked,
        state = building.IsConnected ? StateOf(city, building) : new UnconnectedVO { paused_state = StateOf(city, building) },
    };

    public static ProductionQueueVO QueueOf(City city, Building building) => new()
    {
        id = BlueprintRecords.QueueOf(building.Blueprint.Design),
        providingEntityBaseName = building.Blueprint.Design.BaseName,
        maxSlots = Blueprints.MaxQueueSlots,
        unlockedSlots = building.Finished?.QueueSlots ?? 0,
        slots =
        [
            .. Queues.Waiting(city, building).Select((order, index) => new ProductionQueueSlotVO
            {
                order = index,
                producingEntityId = building.Id,
                productId = order.Option,
                amount = order.Amount,
                remainingTime = index == 0 ? Timeline.Remaining(city, building, order.Due) : order.Seconds,
            }),
        ],
    };

    private static AbstractStateVO StateOf(City city, Building building)
    {
        var remaining = Timeline.Remaining(city, building, building.Due);
        return building.Activity switch
        {
            Activity.UnderConstruction when building.Finished is null =>
                new ConstructionVO { next_state_transition_in = remaining },
            Activity.UnderConstruction => new UpgradingVO { next_state_transition_in = remaining },
            Activity.Producing => Producing(building.Product!, remaining),
            _ when building.Blueprint.Design.HasQueue => StateOfQueue(city, building),
            _ => new IdleVO(),
        };
    }

    private static AbstractStateVO StateOfQueue(City city, Building building)
    {
        var ready = Resources.Record(Queues.Ready(city, building));
        if (Queues.Waiting(city, building) is not [var order, ..])
            return ready.resources.Count > 0 ? new WaitingVO { resources = ready } : new IdleVO();
        var state = Producing(building.ProductOf(order.Option)!, Timeline.Remaining(city, building, order.Due));
        state.resources = ready;
        state.current_product.production_time = order.Seconds;
        state.current_product.productionAmount = order.Amount;
        return state;
    }

    private static AbstractProductionVO Producing(Product product, int remaining)
    {
        AbstractProductionVO state = remaining > 0 ? new ProducingVO() : new ProductionFinishedVO();
        state.next_state_transition_in = remaining;
        state.current_product = product.ToRecord();
        return state;
    }
}
