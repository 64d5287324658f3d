namespace Tessary.World.Features;

/// <summary>A boost for the production of a good, which a city gets from its relics.</summary>
/// <param name="Good">The good whose relics give the boost.</param>
/// <param name="Type">Which variant of the good the boost is for: "common", "sentient" or "ascended".</param>
/// <param name="Chapter">The first research chapter in which the boost works.</param>
internal sealed record RelicBoost(Good Good, string Type, int Chapter)
{
    private static readonly (string Type, int ChapterBefore)[] Tiers = [("common", 0), ("sentient", 11), ("ascended", 17)];

    /// <summary>The resource whose production increases.</summary>
    public string Resource => Type == "common" ? Good.Id : Type + Good.Id;

    public static IEnumerable<RelicBoost> Of(City city) =>
        from good in Good.All
        where city.BoostedGoods.Contains(good.Id)
        from tier in Tiers.Index()
        select new RelicBoost(
            Good.Of(good.Quality, good.Chain + tier.Index), tier.Item.Type,
            tier.Index == 0 ? 1 : tier.Item.ChapterBefore + good.Quality);

    public bool IsActive(City city) => Research.ChapterOf(city) >= Chapter;
}
