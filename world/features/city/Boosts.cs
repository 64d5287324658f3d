namespace Tessary.World.Features;

/// <summary>
/// What is added to a yield: spare culture raises coins and supplies, relics raise the goods that the land favours.
/// </summary>
internal static class Boosts
{
    public static readonly (int Relics, int Percent)[] RelicLevels = [(0, 0), (1, 10), (5, 25), (15, 50), (40, 100), (100, 150)];

    public static IEnumerable<(string Resource, string Category, int Percent)> Of(City city)
    {
        var culture = Census.CultureBonuses[Census.Of(city).CultureLevel];
        yield return (Resources.Money, "culture", culture);
        yield return (Resources.Supplies, "culture", culture);
        foreach (var good in Good.All.Where(good => city.BoostedGoods.Contains(good.Id)))
            yield return (good.Id, "relics", RelicLevels.Last(level => level.Relics <= city.Stock[good.Relic]).Percent);
    }

    /// <summary>Each boost is rounded up by itself, as the client does when it shows the yield.</summary>
    public static int Apply(City city, string resource, int amount) =>
        amount + Of(city).Where(boost => boost.Resource == resource).Sum(boost => (amount * boost.Percent + 99) / 100);
}
