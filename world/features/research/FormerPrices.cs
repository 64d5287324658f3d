namespace Tessary.World.Features;

/// <summary>
/// What technologies cost in earlier versions of the game. Older cities have begun research at these prices, and finish it for no
/// more than that.
/// </summary>
internal static class FormerPrices
{
    /// <summary>
    /// Brings the technologies that an older city has begun to the present prices. They need no more knowledge points than
    /// before, and points above a lower price go back into the stock. If the price in coins and supplies has risen, the city gets
    /// the difference.
    /// </summary>
    public static void MakeGood(City city)
    {
        if (city.HasSharedPrices)
            return;
        city.HasSharedPrices = true;
        foreach (var technology in Technologies.All
                     .Where(each => city.Invested.GetValueOrDefault(each.Key) > 0 && !city.Researched.Contains(each.Key)))
        {
            var points = city.Invested[technology.Key] + Math.Max(0, technology.Knowledge - KnowledgeFor(technology));
            city.Invested[technology.Key] = Math.Min(points, technology.Knowledge);
            Treasury.Receive(city, Resources.Knowledge, points - city.Invested[technology.Key]);
            foreach (var (resource, amount) in CostsOf(technology))
                Treasury.Receive(city, resource, Math.Max(0, technology.Costs.GetValueOrDefault(resource) - amount));
        }
    }

    private static int KnowledgeFor(Technology technology) => technology.Column <= 3
        ? technology.Column
        : technology.Chapter + Math.Min(technology.Column, 15) + Math.Max(0, technology.Column - 15) / 4;

    /// <summary>The price in coins and supplies. All others are the same as now.</summary>
    private static Amounts CostsOf(Technology technology)
    {
        var column = technology.Column;
        var scale = column <= 3 ? 0 : column <= 12 ? column * column * column : 1728 + 250 * (column - 12);
        return new Amounts { [Resources.Money] = 19 * scale, [Resources.Supplies] = 2 * scale };
    }
}
