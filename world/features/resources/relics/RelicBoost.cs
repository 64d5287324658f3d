namespace Tessary.World.Features;

/// <summary>
/// Of each quality, a city makes one good better with its relics, later a sentient one and then an ascended one. The three follow
/// each other in the chain, so that every relic is good for something.
/// </summary>
/// <param name="Good">Whose relic boosts it.</param>
/// <param name="Type">The kind of the good: "common", "sentient" or "ascended".</param>
/// <param name="Chapter">The research chapter that brings it.</param>
internal sealed record RelicBoost(Good Good, string Type, int Chapter)
{
    private static readonly (string Type, int ChapterBefore)[] Tiers = [("common", 0), ("sentient", 11), ("ascended", 17)];

    /// <summary>The resource that is made better.</summary>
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
