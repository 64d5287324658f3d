namespace Tessary.World.Features;

/// <summary>The orders of barracks, academies and portals. Each building carries out its orders one after another.</summary>
internal static class Queues
{
    /// <summary>The largest total weight of the troops in one training order.</summary>
    public static int TrainingSize(City city) => Units.BaseTrainingSize + Units.TrainingSizePerLevel * city.Buildings
        .Where(building => building is { IsConnected: true, Finished.Role: Role.Armory })
        .Sum(building => building.Finished!.Level);

    public static int LargestOrder(City city, Building building, Product product) => building.Blueprint.Role switch
    {
        Role.Barracks =>
            TrainingSize(city) / Array.Find(Units.Of(city.People), unit => unit.BaseName == product.Resource)!.Weight,
        Role.Portal => product.Amount,
        _ => 1,
    };

    /// <summary>How many times the product must be made to get exactly this amount; 0 if that is impossible.</summary>
    public static int TimesOf(Product product, int amount) => amount % product.Amount == 0 ? amount / product.Amount : 0;

    /// <summary>The unfinished orders, in the order of the queue. The building is working on the first one.</summary>
    public static List<Order> Waiting(City city, Building building) =>
        city.Orders.FindAll(order => order.BuildingId == building.Id && Timeline.Remaining(city, building, order.Due) > 0);

    public static Amounts Ready(City city, Building building) => new(city.Orders
        .Where(order => IsReady(city, building, order))
        .AggregateBy(order => building.Blueprint.ProductOf(order.Option)!.Resource, 0, (sum, order) => sum + order.Amount));

    public static void Add(City city, Building building, Product product, int amount)
    {
        var waiting = Waiting(city, building);
        if (waiting.Count >= building.Blueprint.QueueSlots)
            throw new RefusalException("Queue full", "Wait until one of the orders here is done.");
        var seconds = SecondsFor(city, building.Blueprint, TimesOf(product, amount) * product.Seconds);
        city.Orders.Add(
            new Order(building.Id, product.Option, amount, seconds, (waiting.LastOrDefault()?.Due ?? city.Now) + seconds));
    }

    /// <summary>Collects all finished products. What does not fit into the stores can be collected later.</summary>
    public static Amounts Pickup(City city, Building building)
    {
        var kept = Treasury.Collect(city, Ready(city, building));
        var taken = new Amounts(kept);
        city.Orders = [.. city.Orders.Select(Take).Where(order => order.Amount > 0)];
        foreach (var (resource, amount) in kept.Where(each => each.Value > 0))
            city.Did(new Collected(building, resource, amount));
        return kept;

        Order Take(Order order)
        {
            if (!IsReady(city, building, order))
                return order;
            var resource = building.Blueprint.ProductOf(order.Option)!.Resource;
            var amount = Math.Min(order.Amount, taken[resource]);
            taken[resource] -= amount;
            return order with { Amount = order.Amount - amount };
        }
    }

    /// <summary>Throws away the finished products that cannot be collected because their store is full.</summary>
    public static void Discard(City city, Building building) => city.Orders.RemoveAll(order => IsReady(city, building, order)
        && Treasury.RoomFor(city, building.Blueprint.ProductOf(order.Option)!.Resource) == 0);

    public static void Cancel(City city, Building building, int slot)
    {
        if (Waiting(city, building).ElementAtOrDefault(slot) is not { } order)
            return;
        city.Orders.Remove(order);
        var product = building.Blueprint.ProductOf(order.Option)!;
        Treasury.Receive(city, Production.CostsOf(product, TimesOf(product, order.Amount)));
        city.Did(new Ordered(building, product.Asset, -order.Amount));
        BringForward(city, building, from: order.Due, Math.Min(order.Seconds, Timeline.Remaining(city, building, order.Due)));
    }

    public static void BringForward(City city, Building building, long from, int seconds) => city.Orders = city.Orders.ConvertAll(
        order => order.BuildingId == building.Id && order.Due >= from ? order with { Due = order.Due - seconds } : order);

    public static void WindUp(City city, Building building)
    {
        var ready = TakeReady(city, building);
        Treasury.Receive(city, ready);
        foreach (var (resource, amount) in ready)
            city.Did(new Collected(building, resource, amount));
        for (var slot = Waiting(city, building).Count - 1; slot >= 0; slot--)
            Cancel(city, building, slot);
    }

    private static Amounts TakeReady(City city, Building building)
    {
        var ready = Ready(city, building);
        city.Orders.RemoveAll(order => IsReady(city, building, order));
        return ready;
    }

    // How long an order takes, computed in single precision, so that it is rounded as in the client.
    private static int SecondsFor(City city, Blueprint producer, int seconds)
    {
        float FactorOf(string action) => (float)PotionKind.StrengthOf(city, action);

        return producer.Role switch
        {
            Role.Barracks =>
                seconds / (int)MathF.Ceiling(producer.TrainingSpeed + FactorOf(PotionKind.Training) * producer.TrainingSpeed),
            Role.Academy => seconds - (int)(seconds / 100f * (FactorOf(PotionKind.Academy) * 100)),
            _ => seconds,
        };
    }

    private static bool IsReady(City city, Building building, Order order) =>
        order.BuildingId == building.Id && Timeline.Remaining(city, building, order.Due) == 0;
}
