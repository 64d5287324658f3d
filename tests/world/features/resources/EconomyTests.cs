using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class EconomyTests
{
    /// <summary>How much of its stores a city may need for a single price.</summary>
    private const double LargestShare = 0.75;

    private static readonly People People = People.Humans;

    private static readonly Blueprint[] Blueprints =
        [.. Tessary.World.Features.Blueprints.All.Where(each => each.People == People)];

    /// <summary>The chapter in which a city can make a resource for the first time.</summary>
    private static readonly Dictionary<string, int> Made =
        Blueprints.SelectMany(blueprint => blueprint.Products, (blueprint, product) => (product.Resource, ChapterOf(blueprint)))
            .GroupBy(each => each.Resource, each => each.Item2).ToDictionary(each => each.Key, each => each.Min());

    private static IEnumerable<(string Name, int Chapter, Dictionary<string, int> Costs)> Prices =>
    [
        .. Blueprints.Select(each => ($"{each}", ChapterOf(each), each.Costs)),
        .. Blueprints.SelectMany(
            each => each.Products, (each, product) => ($"{product.Name} in {each}", ChapterOf(each), product.Costs)),
        .. Technologies.All.Select(each => (each.Key, each.Chapter, each.Costs)),
        .. from technology in Technologies.All
           where technology.Gate > 0
           let province = new Province((int)Math.Ceiling(Math.Sqrt(technology.Gate / 3.0)), 0, [])
           select ($"province before {technology.Key}", technology.Chapter, Encounters.CostsOf(province, Province.Encounters - 1)),
    ];

    /// <summary>What players can take or leave. Some of it is meant for a later chapter.</summary>
    private static IEnumerable<(string Name, int Chapter, Dictionary<string, int> Costs)> Offers =>
    [
        .. Recipe.All.Select(each => ($"recipe {each.Id}", ChapterOf(GameParts.Crafting), each.Costs)),
        .. MerchantService.Terms().SelectMany(each => each.metadata).Select(each => (
            $"merchant at hall {each.mainHallLevel}",
            Math.Max(ChapterOf(GameParts.Neighbourhood), ChapterOf(Hall(each.mainHallLevel))),
            each.hiringCosts.resources)),
    ];

    [Fact]
    public void Every_price_fits_the_stores_of_its_chapter_and_asks_for_what_there_is_by_then()
    {
        var tooHigh =
            from price in Prices.Concat(Offers)
            from store in HallBefore(price.Name, price.Chapter).Capacity
            where price.Costs.GetValueOrDefault(store.Key) > LargestShare * store.Value
            select $"{price.Name} costs {price.Costs[store.Key]} {store.Key} in chapter {price.Chapter}";
        var tooEarly =
            from price in Prices
            from good in price.Costs.Keys
            where Made.GetValueOrDefault(good) > price.Chapter
            select $"{price.Name} costs {good} in chapter {price.Chapter}";

        Assert.Equal("", string.Join("\n", tooHigh.Concat(tooEarly)));
    }

    [Fact]
    public void Whatever_buildings_make_is_good_for_something()
    {
        var used = Prices.Concat(Offers).SelectMany(price => price.Costs.Keys).ToHashSet();
        string[] usedOtherwise =
        [
            Resources.Knowledge, Resources.Random, .. Spells.All.Select(spell => spell.Id),
            .. Units.Of(People).Select(unit => unit.BaseName),
        ];

        Assert.Equal("", string.Join(", ", Made.Keys.Append("blueprint").Except(used).Except(usedOtherwise)));
    }

    [Theory]
    [InlineData("Marble", 11, "marble 900, marble 10800, marble 32400, marble 86400")]
    [InlineData("Marble", 12, "marble 900, marble 10800, sentientmarble 43200, marble 32400, marble 86400")]
    [InlineData("Elixir", 10, "elixir 900, elixir 10800, sentientelixir 43200, elixir 32400, elixir 86400")]
    [InlineData(
        "Silk", 14, "silk 900, sentientsilk 43200, ascendedsilk 172800, silk 10800, silk 32400, silk 86400")]
    public void High_manufactories_make_late_goods_where_the_client_expects_them(string key, int level, string products)
    {
        var manufactory = Tessary.World.Features.Blueprints.Get(People, key, level);

        Assert.Equal(products, string.Join(", ", manufactory.Products.Select(each => $"{each.Resource} {each.Seconds}")));

        // Cities save the numbers of orders, so the numbers must not depend on the level.
        var ordinary = manufactory.Products.Where(each => each.Resource == manufactory.Design.Good!.Id);
        Assert.Equal([1, 2, 3, 4], ordinary.Select(each => each.Option));
        Assert.Distinct(manufactory.Products.Select(each => each.Option));
    }

    private static int ChapterOf(Blueprint blueprint) => blueprint.Design.IsPrize
        ? blueprint.Level
        : Enumerable.Range(1, blueprint.Level).Max(level =>
            Technologies.Unlocking(Tessary.World.Features.Blueprints.Get(People, blueprint.Design.Key, level))?.Chapter ?? 1);

    private static int ChapterOf(string part) => Technologies.All.First(each => each.Opens.Contains(part)).Chapter;

    private static Blueprint Hall(int level) => Tessary.World.Features.Blueprints.Get(People, "Townhall", level);

    /// <summary>The largest main hall of a chapter or, if its own next level is to be paid for, the hall before.</summary>
    private static Blueprint HallBefore(string name, int chapter) =>
        Array.Find(Blueprints, each => each.Id == name) is { Role: Role.TownHall, Previous: { } hall }
            ? hall
            : Blueprints.Last(each => each.Role == Role.TownHall && ChapterOf(each) <= chapter);
}
