namespace Tessary.World.Features;

/// <summary>The work of buildings. Buildings with a queue, such as barracks, use <see cref="Queues"/>.</summary>
internal static class Production
{
    /// <summary>Ends the construction of a building or of its next level.</summary>
    public static void Complete(City city, Building site, long since)
    {
        Rest(city, site with { IsUnpacked = false, Paid = null }, since);
        if (site.Blueprint.Role == Role.Wonder)
            Wonders.Align(city, since);
        city.Did(new Built(city.Get(site.Id)));
    }

    /// <summary>Ends a building's work. A building that produces by itself, such as a residence, begins its next work.</summary>
    public static void Rest(City city, Building building, long since)
    {
        var product = building.Blueprint.ProductOf(building.Option) ?? building.Blueprint.ProductOf(1);
        city.Put(building.Blueprint.IsAutomatic && product is not null && !Expiry.IsOver(city, building, since)
            ? building with
            {
                Activity = Activity.Producing,
                Option = product.Option,
                Due = since + product.Seconds,
                OrderedProduct = null
            }
            : building with { Activity = Activity.Idle, Option = 0, Due = 0, OrderedProduct = null });
    }

    public static void Start(City city, int id, int option, int amount, bool withDiamonds = false)
    {
        var building = city.Get(id);
        var isSwitched = building is { Activity: Activity.Producing, Blueprint.Design.Choices.Length: > 0 };
        if (!building.IsConnected || (building.Activity != Activity.Idle && !isSwitched) || Expiry.IsOver(city, building))
            throw new RefusalException("Not ready", "This building is busy, or has no street to the Main Hall.");
        var product =
            building.Blueprint.ProductOf(option) ?? throw new RefusalException("Unknown product", "That is not made here.");
        var times = building.Blueprint.Design.HasQueue ? Queues.TimesOf(product, amount) : amount;
        if (times < 1 || amount > Queues.LargestOrder(city, building, product))
            throw new RefusalException("Order too large", "This building cannot take an order of that size.");

        if (isSwitched)
            WindUp(city, building);
        Treasury.Pay(city, CostsOf(product, times), withDiamonds);
        var ordered = Craftsmen.Improve(city, building, product) ?? building.ProductOf(option)!;
        if (building.Blueprint.Design.HasQueue)
            Queues.Add(city, building, product, amount);
        else
            city.Put(
                building with
                {
                    Activity = Activity.Producing,
                    Option = option,
                    Due = city.Now + ordered.Seconds,
                    OrderedProduct = ordered
                });
        city.Did(new Ordered(building, product.Asset, amount));
    }

    /// <summary>
    /// Collects a building's yield, and returns what went into the stores. What does not fit into the stores stays in the
    /// building.
    /// </summary>
    public static Amounts Pickup(City city, Building building)
    {
        if (building.Blueprint.Design.HasQueue)
            return Queues.Pickup(city, building);
        if (!building.IsConnected || ReadyIn(city, building) is not (var resource, > 0 and var amount)
            || Treasury.RoomFor(city, resource) == 0)
            return [];
        Rest(city, building, city.Now);
        var kept = Treasury.Collect(city, resource, amount);
        Leave(city, building, resource, amount, kept);
        city.Did(new Collected(building, resource, kept));
        var yield = new Amounts { [resource] = kept };

        // If the stores have room for only a part of the yield, only this part of the extras is paid, too.
        foreach (var (extra, value) in ExtrasOf(city, building, resource))
        {
            var part = (int)((long)value * kept / amount);
            Treasury.Receive(city, extra, part);
            yield[extra] = yield.GetValueOrDefault(extra) + part;
        }

        return yield;
    }

    /// <summary>Cancels an order and refunds its costs.</summary>
    public static void Cancel(City city, int id, int slot)
    {
        var building = city.Get(id);
        if (building.Blueprint.Design.HasQueue)
        {
            Queues.Cancel(city, building, slot);
        }
        else if (building.Activity == Activity.Producing)
        {
            Treasury.Receive(city, building.Product!.Costs);
            city.Did(new Ordered(building, building.Product.Asset, -1));
            Rest(city, building, city.NowAt(building));
        }
    }

    public static void Discard(City city, int id)
    {
        var building = city.Get(id);
        if (building.Blueprint.Design.HasQueue)
            Queues.Discard(city, building);
        else if (ReadyIn(city, building) is not null)
            Rest(city, building, city.NowAt(building));
    }

    /// <summary>Finishes a building's work for diamonds. Costs nothing if the work has ended meanwhile.</summary>
    public static void Hurry(City city, int id)
    {
        var building = city.Get(id);
        var due =
            building.Activity == Activity.Producing ? building.Due : Queues.Waiting(city, building).FirstOrDefault()?.Due ?? 0;
        if (Timeline.Remaining(city, building, due) is not (> 0 and var seconds))
            return;
        Treasury.Pay(city, Resources.Premium, Prices.OfHurrying(seconds));
        if (building.Blueprint.Design.HasQueue)
            Queues.BringForward(city, building, from: due, seconds);
        else
            city.Put(building with { Due = city.NowAt(building) });
    }

    /// <summary>
    /// Shortens a building's construction, work or whole queue. Returns false if there is nothing that can be shortened.
    /// </summary>
    public static bool Shorten(City city, Building building, int seconds)
    {
        var due = building.Activity != Activity.Idle ? building.Due : Queues.Waiting(city, building).LastOrDefault()?.Due ?? 0;
        var saved = Math.Min(seconds, Timeline.Remaining(city, building, due));
        if (saved <= 0 || building.Blueprint.Role == Role.Residence && building.Activity == Activity.Producing)
            return false;
        if (building.Activity == Activity.Idle)
            Queues.BringForward(city, building, from: 0, saved);
        else
            city.Put(building with { Due = building.Due - saved });
        return true;
    }

    /// <summary>
    /// Ends a building's work, for example before an upgrade. Pays out a yield that is ready, or else refunds the costs.
    /// </summary>
    public static void WindUp(City city, Building building)
    {
        if (building.Blueprint.Design.HasQueue)
        {
            Queues.WindUp(city, building);
        }
        else if (ReadyIn(city, building) is var (resource, amount))
        {
            Rest(city, building, city.NowAt(building));
            Treasury.Receive(city, resource, amount);
            foreach (var (extra, value) in ExtrasOf(city, building, resource))
                Treasury.Receive(city, extra, value);
            city.Did(new Collected(building, resource, amount));
        }
        else
        {
            // Some yields can be collected only after hours. What was made until then is paid out, but without a pickup's extras.
            if (building is { Blueprint.IsAutomatic: true, Product: { Resource: not Resources.Random } product }
                && building.Blueprint.EarlyPickupOf(product) > Blueprints.EarlyPickupSeconds
                && MadeIn(city, building) is var (begun, part))
                Treasury.Receive(city, begun, part);
            Cancel(city, building.Id, 0);
        }
    }

    public static Amounts CostsOf(Product product, int times) =>
        product.Costs.ToDictionary(cost => cost.Key, cost => cost.Value * times);

    /// <summary>The yield that is ready in a building without a queue. The stores may have no room for it.</summary>
    public static (string Resource, int Amount)? ReadyIn(City city, Building building) =>
        building is { Activity: Activity.Producing, Product: { } product }
        && SecondsWorked(city, building) >= building.Blueprint.EarlyPickupOf(product) ? MadeIn(city, building) : null;

    /// <summary>The amount that a building without a queue has made so far, whether it can be collected already or not.</summary>
    public static (string Resource, int Amount)? MadeIn(City city, Building building)
    {
        if (building is not { Activity: Activity.Producing, Product: { } product })
            return null;
        if (product.Resource == Resources.Random && Wishes.Of(building) is var wish)
            return (wish.Id, wish.Amount);

        // Rounded as in the client, which shows this amount before the player collects it.
        var share = 1 - (float)Timeline.Remaining(city, building, building.Due) / product.Seconds;
        return (product.Resource, (int)(share * Boosts.Apply(city, building, product.Resource, product.Amount)));
    }

    private static int SecondsWorked(City city, Building building) =>
        building.Product!.Seconds - Timeline.Remaining(city, building, building.Due);

    /// <summary>
    /// Keeps the part of a yield that does not fit into the stores. The player can collect it later. A building that produces by
    /// itself also goes on with the piece that it has begun.
    /// </summary>
    /// <param name="kept">How much of the yield went into the stores.</param>
    private static void Leave(City city, Building building, string resource, int yield, int kept)
    {
        var product = building.Product!;
        var whole = Boosts.Apply(city, building, resource, product.Amount);
        if (city.Get(building.Id) is { Activity: Activity.Producing } next)
        {
            // The time for what was collected is rounded up, so that collecting often never brings more than collecting once.
            // It is rounded down if the stores had no room for everything. Otherwise, the rest would shrink.
            var used = ((long)kept * product.Seconds + (kept < yield ? 0 : whole - 1)) / whole;
            city.Put(next with { Due = next.Due - Math.Max(0, SecondsWorked(city, building) - used) });
        }
        else if (kept < yield)
        {
            var rest = yield - kept;
            var amount = (int)((long)rest * product.Amount / whole);
            while (Boosts.Apply(city, building, resource, amount) < rest)
                amount++;
            city.Put(building with { Option = 0, OrderedProduct = product with { Option = 0, Amount = amount, Costs = [] } });
        }
    }

    /// <summary>What building sets and wonders add to a yield.</summary>
    private static List<(string Resource, int Amount)> ExtrasOf(City city, Building building, string resource) =>
    [
        .. BuildingSet.Extras(building, resource, building.Product!.Amount),
        .. WonderEffects.Finds(city, building, resource).Select(found => (found.Key, found.Value)),
    ];
}
