namespace Tessary.World.Features;

/// <summary>Sells troops for diamonds, to fill up a city's incomplete squads.</summary>
internal static class Recruits
{
    private const double PricePerWeight = 0.5;

    public static int SquadSizeOf(City city, Unit unit) =>
        (int)Math.Ceiling((double)Research.SquadSizeOf(city) / unit.Weight);

    public static List<UnitPremiumCostVO> Prices(City city) => [.. Units.Of(city).Select(unit => Price(city, unit))];

    public static UnitPremiumCostVO Buy(City city, string? unitId)
    {
        var unit = Units.Find(city, unitId);
        Treasury.Pay(city, Resources.Premium, Price(city, unit).cost);
        city.Stock.Add(unit.BaseName, Missing(city, unit));
        return Price(city, unit);
    }

    public static int PriceOf(Unit unit, int amount) => 1 + (int)Math.Ceiling(amount * unit.Weight * PricePerWeight);

    private static UnitPremiumCostVO Price(City city, Unit unit) =>
        new() { unitId = unit.Id, cost = PriceOf(unit, Missing(city, unit)) };

    /// <summary>How many troops are missing in the incomplete squad. If all squads are full, the size of a whole squad.</summary>
    private static int Missing(City city, Unit unit) =>
        SquadSizeOf(city, unit) - city.Stock[unit.BaseName] % SquadSizeOf(city, unit);
}
