namespace Tessary.World.Features;

internal static class Treasury
{
    private const int PriceTolerance = 1;

    public static Amounts CapsOf(City city)
    {
        var added = (float)PotionKind.StrengthOf(city, PotionKind.Storage);
        var caps = city.Find(Role.TownHall)!.Finished!.Capacity.ToDictionary(
            cap => cap.Key, cap => (int)MathF.Round(cap.Value + added * cap.Value));
        foreach (var good in GuestPeople.All.SelectMany(people => people.Goods))
            caps[good] = GuestPeople.Store;
        return new(caps)
        {
            [EventChest.Charges] = EventChest.MostCharges,
            [TileTheme.Charge] = TileTheme.MostCharges,
            [ShuffleTheme.Powers[0].Id] = ShuffleTheme.Powers[0].Cap,
            [ShuffleTheme.Powers[1].Id] = ShuffleTheme.Powers[1].Cap,
        };
    }

    public static int RoomFor(City city, string resource) =>
        Math.Max(0, CapsOf(city).GetValueOrDefault(resource, int.MaxValue) - city.Stock[resource]);

    /// <param name="withDiamonds">Whether the player pays diamonds for missing resources. This works only if diamonds can buy all
    /// of them.</param>
    public static void Pay(City city, Amounts costs, bool withDiamonds = false)
    {
        if (costs.TryGetValue(Resources.Premium, out var price))
            costs = new(costs) { [Resources.Premium] = DueOf(city, price) };
        var missing = city.Stock.MissingFor(costs);
        if (missing.Count > 0 && (!withDiamonds || missing.Keys.Any(resource => Resources.RatioOf(resource) == 0)))
            throw new RefusalException("Not enough resources", "Your stores do not hold enough for that.");
        foreach (var (resource, amount) in costs)
        {
            city.Stock.Add(resource, -amount);
            city.Did(new Spent(resource, amount - missing.GetValueOrDefault(resource)));
        }

        if (missing.Count > 0)
            Pay(city, Resources.Premium, Prices.OfMissing(missing));
    }

    public static void Pay(City city, string resource, int amount) => Pay(city, new Amounts { [resource] = amount });

    /// <summary>Adds the whole amount, even beyond the storage limit. Used, for example, for prizes and refunds.</summary>
    public static void Receive(City city, string resource, int amount) => city.Stock.Add(resource, amount);

    public static void Receive(City city, Amounts amounts)
    {
        foreach (var (resource, amount) in amounts)
            Receive(city, resource, amount);
    }

    /// <summary>Adds as much as the storage limit allows, and returns how much was added.</summary>
    public static int Collect(City city, string resource, int amount)
    {
        var kept = Math.Min(amount, RoomFor(city, resource));
        city.Stock.Add(resource, kept);
        return kept;
    }

    public static Amounts Collect(City city, Amounts amounts) =>
        amounts.ToDictionary(each => each.Key, each => Collect(city, each.Key, each.Value));

    /// <summary>
    /// Returns how many diamonds the player pays. Small rounding errors in the price that the client has shown are accepted.
    /// </summary>
    private static int DueOf(City city, int price)
    {
        var total = city.PaidPremium + price;
        if (city.AgreedPremium is > 0 and var agreed && Math.Abs(total - agreed) <= PriceTolerance)
            total = agreed;
        else if (total > city.AgreedPremium)
            throw new PriceRisenException(total);
        var due = total - city.PaidPremium;
        city.PaidPremium = total;
        return due;
    }
}
