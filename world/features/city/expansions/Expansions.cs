namespace Tessary.World.Features;

/// <summary>
/// Adds squares of land to a city. Players get them by research, by clearing provinces, with an item, or for diamonds.
/// </summary>
internal static class Expansions
{
    public const string ByResearch = "research";
    public const string ByPremium = "premium";
    public const string ByItem = "item";
    public const string ByProvinces = "province";

    public static int Earned(City city) =>
        Research.Done(city).Count(technology => technology.GivesExpansion) - city.Expansions.GetValueOrDefault(ByResearch);

    public static int ClearedProvinces(City city) => city.ProvincesCleared + city.EarlierProvinces;

    /// <summary>How many provinces the player must have cleared in total to get the next expansion.</summary>
    public static int ProvincesForNext(City city) => ClearedProvinces(city) + Encounters.ProvincesToNextExpansion(city);

    public static int EarnedByProvinces(City city) =>
        Encounters.ExpansionsFor(city.ProvincesCleared) - city.Expansions.GetValueOrDefault(ByProvinces);

    public static int SquaresLeft(City city) => Grid.Size * Grid.Size / (Grid.Square * Grid.Square) - city.Land.Count;

    public static int FullPremiumPrice(City city) => Prices.OfExpansion(city.Expansions.GetValueOrDefault(ByPremium));

    public static int PremiumPrice(City city) => FullPremiumPrice(city) * (100 - Sales.DiscountOnLand(city)) / 100;

    public static void Unlock(City city, int x, int y, string? kind, bool usePremium)
    {
        var corner = new Cell(x, y);
        if (!Grid.IsInside(x, y) || city.Land.Contains(corner) || !Grid.Around(corner, Grid.Square).Any(city.Land.Contains))
            throw Grid.InvalidPosition("New land must border on your city.");

        if (kind == ByPremium && usePremium)
            Treasury.Pay(city, Resources.Premium, PremiumPrice(city));
        else if (kind == ByItem)
            Inventory.Take(city, LandItem(city)?.Id ?? 0);
        else if (!(kind == ByResearch && Earned(city) > 0) && !(kind == ByProvinces && EarnedByProvinces(city) > 0))
            throw new RefusalException("No expansion left", "You have no expansion of that kind to place.");
        city.Expansions[kind] = city.Expansions.GetValueOrDefault(kind) + 1;
        city.Land.Add(corner);
        city.Did(new Expanded(kind));
    }

    /// <summary>The item in the player's inventory that unlocks a square of land; null if there is none.</summary>
    public static InventoryItem? LandItem(City city) => city.Inventory.Find(item => item.SubType == InstantItem.Land);

    public static List<Cell> Rectangle(int x, int y, int width, int length) =>
    [
        .. from column in Enumerable.Range(0, width / Grid.Square)
           from row in Enumerable.Range(0, length / Grid.Square)
           select new Cell(x + column * Grid.Square, y + row * Grid.Square),
    ];
}
