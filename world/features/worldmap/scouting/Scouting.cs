namespace Tessary.World.Features;

/// <summary>Sends the city's only scout to provinces. The farther away a province is, the longer the scout takes.</summary>
internal static class Scouting
{
    /// <summary>How many provinces the player can scout for each chapter of research. The last chapter sets no limit.</summary>
    private const int ProvincesPerChapter = 12;

    private static readonly int[] Seconds = [45, 300, 1200, 3600, 7200, 14_400, 21_600, 28_800];

    public static bool IsScouted(City city, int column, int row) =>
        (column, row) == (0, 0) || city.Provinces.Exists(province => (province.Column, province.Row) == (column, row));

    /// <summary>
    /// Whether the player knows what lies in this cell. That is true for scouted provinces and for all cells next to them.
    /// </summary>
    public static bool IsKnown(City city, int column, int row) =>
        IsScouted(city, column, row) || Territory.Around(column, row).Any(cell => IsScouted(city, cell.Column, cell.Row));

    /// <summary>
    /// The unscouted provinces next to the city or to a scouted province, nearest first. The scout's current destination is left
    /// out.
    /// </summary>
    public static IEnumerable<(int Column, int Row)> Frontier(City city) =>
        city.Provinces.Select(province => (province.Column, province.Row)).Prepend((0, 0))
            .SelectMany(cell => Territory.Around(cell.Item1, cell.Item2))
            .Distinct()
            .Where(cell => !Territory.IsCity(cell.Column, cell.Row) && !IsScouted(city, cell.Column, cell.Row)
                && (city.Scout?.Column, city.Scout?.Row) != (cell.Column, cell.Row))
            .OrderBy(cell => Territory.Distance(cell.Column, cell.Row)).ThenBy(cell => cell);

    /// <summary>Tells the client whether a province can be scouted, or why not.</summary>
    public static string StateOf(City city, int column, int row) =>
        Territory.Distance(column, row) <= 1 ? "UNLOCKED"
        : Research.ChapterOf(city) is var chapter && chapter < Chapter.All.Length
            && city.Provinces.Count >= ProvincesPerChapter * chapter ? "LOCKED_COMPLETE_MORE_QUESTS"
        : !Territory.Around(column, row).Any(cell =>
            city.Provinces.Exists(province => (province.Column, province.Row) == cell && province.IsCleared))
            ? "LOCKED_COMPLETE_BORDERING_PROVINCES"
        : "UNLOCKED";

    /// <summary>
    /// The price for scouting a province, in coins. The first province is cheaper, so that the prices are the same as in the
    /// tutorial. Each chapter lowers the price by a quarter: with its scouting technology or, if it has none, from its beginning.
    /// </summary>
    public static int CostOf(City city, int column, int row)
    {
        var distance = Territory.Distance(column, row);
        var cost = 100 * (distance * distance * (1 + city.Provinces.Count / 6) + Math.Min(city.Provinces.Count, 1));
        var chapter = Research.ChapterOf(city);
        var missing = Technologies.All.Count(technology => technology.Category == "scouting" && technology.Chapter <= chapter
            && !city.Researched.Contains(technology.Key));
        return Math.Max(50, (int)(cost * Math.Pow(0.75, chapter - missing)));
    }

    public static int SecondsTo(int column, int row) =>
        Seconds[Math.Clamp(Territory.Distance(column, row), 1, Seconds.Length) - 1];

    public static void Start(City city, int column, int row)
    {
        if (city.Scout is not null)
            throw new RefusalException("Scouts are away", "Your scouts have not come back from their last province yet.");
        if (!Frontier(city).Contains((column, row)) || StateOf(city, column, row) != "UNLOCKED")
            throw new RefusalException("Out of reach", "Your scouts cannot get to that province.");
        Treasury.Pay(city, Resources.Money, CostOf(city, column, row));
        city.Scout = new Scout(column, row, SecondsTo(column, row), city.Now + SecondsTo(column, row));
    }

    public static void Finish(City city, int column, int row, bool withDiamonds)
    {
        if (city.Scout is not { } scout || (scout.Column, scout.Row) != (column, row))
            throw new RefusalException("No scouts there", "Your scouts are not on their way to that province.");
        if (!Timeline.HasCome(scout.Due, city.Now))
        {
            if (!withDiamonds)
                throw new RefusalException("Not there yet", "Your scouts are still on their way.");
            Treasury.Pay(city, Resources.Premium, PriceOfHurrying(scout.Due - city.Now));
        }

        city.Scout = null;
        city.Provinces.Add(new Province(column, row, []));
        city.Did(new Scouted(column, row));
    }

    /// <summary>
    /// The price in diamonds for ending a wait. Calculated in single precision and rounded up, as in the client.
    /// </summary>
    public static int PriceOfHurrying(long seconds) => (int)MathF.Ceiling(
        MathF.Pow(Math.Max(0, seconds) / 60f, (float)Prices.HurryExponent) + (float)Prices.HurryBase);
}
