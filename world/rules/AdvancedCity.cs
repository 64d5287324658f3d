/*
 * Lays out a ready-made, well-advanced city on a 40 by 40 square for the people the city already
 * has. Lay runs the steps in order: land and research first, then the town hall and worker hut,
 * the streets, and the rows of buildings that Fill squeezes between them. Only then does it fill
 * the stores, set buildings to work and begin two upgrades, because those steps look at what
 * already stands. Levels, amounts and progress are drawn from the caller's Random, so adding or
 * moving a draw changes the ones after it.
 */
using Tessary.World.Catalogue;
using Tessary.World.State;

namespace Tessary.World.Rules;

/// <summary>
/// A city in its fifth chapter: quarters between long streets, with work at every stage and some ground to spare.
/// </summary>
internal static class AdvancedCity
{
    private const int Side = 40;
    /// <summary>
    /// Inclusive: technologies in column 17 are granted, those from column 18 on are left to
    /// research.
    /// </summary>
    private const int LastResearchedColumn = 17;

    /// <summary>
    /// Avenues are x positions and run down the map; Streets are y positions and run across it. The
    /// y values in Rows lie in the gaps between Streets, so moving a street means moving rows too.
    /// </summary>
    private static readonly int[] Avenues = [14, 27];
    private static readonly int[] Streets = [7, 14, 19, 24, 32, 37];

    // Each row is filled from the left with its designs in turn, wherever the next one has room.
    private static readonly (int Y, string Designs)[] Rows =
    [
        (4, "Trader"),
        (3, "Barracks Culture4 MagicAcademy Culture4 Culture4 Culture4 Culture4"),
        (0, "Culture3"),
        (8, "Marble Steel Planks Marble Crystal Scrolls Silk Culture3"),
        (11, "Elixir MagicDust Gems Armory Marble Culture3 Steel Planks"),
        (15, "Residential Residential Residential Residential Residential Culture2"),
        (17, "Residential"),
        (20, "Residential Residential Residential Culture2 Residential Residential"),
        (22, "Residential"),
        (25, "Residential Workshop Workshop"),
        (27, "Culture3 Culture2 Culture1 Culture3"),
        (30, "Workshop Residential"),
        (33, "Workshop Workshop Culture2 Residential"),
    ];

    public static void Lay(City city, Random chance)
    {
        var people = city.People;
        city.Land = Expansions.Rectangle(0, 0, Side, Side);
        foreach (var technology in Technologies.All.Where(each => each.Column <= LastResearchedColumn))
            Research.Grant(city, technology);
        // Has to follow the grants, as it counts what the research has earned. One less than that
        // is marked as used, which leaves one expansion to claim.
        city.Expansions[Expansions.ByResearch] = Expansions.Earned(city) - 1;
        city.Provinces = [new Province(0, -1, [0])];

        city.Add(Blueprints.Get(people, "Townhall", 12), 15, 0);
        city.Add(Blueprints.Get(people, "WorkerHut", 4), 21, 0);
        // An avenue and a street share the tile where they cross. Distinct drops these 12 repeats
        // (2 avenues times 6 streets), so no tile is paved twice.
        var streets = Avenues.SelectMany(x => Founding.Line(x, 0, x, Side - 1))
            .Concat(Streets.SelectMany(y => Founding.Line(0, y, Side - 1, y))).Distinct();
        // Avenues are Ornate over their whole length. Streets get plainer further down: 7, 14 and
        // 19 are Ornate, 24 and 32 Cobbled, 37 a Trail.
        foreach (var (x, y) in streets)
            city.Add(Blueprints.Get(people, Avenues.Contains(x) || y < 20 ? "Ornate" : y < 35 ? "Cobbled" : "Trail"), x, y);
        // Earlier entries take their ground first, so the Trader at y 4 has its place before the
        // row at y 3 is filled around it.
        foreach (var (y, designs) in Rows)
            Fill(city, y, designs.Split(' '), chance);
        Grid.Reconnect(city);

        FillStores(city, chance);
        // FindAll makes a separate list, so SetToWork can replace buildings in the city during the
        // loop.
        foreach (var building in city.Buildings.FindAll(each => each.Blueprint.Products.Length > 0))
            SetToWork(city, building, chance);
        // Picks the lowest-level building of each role. Rows must therefore yield at least one
        // residence and one armory, or there is no building to take the Id from.
        foreach (var role in (Role[])[Role.Residence, Role.Armory])
            Construction.Upgrade(
                city, city.Buildings.Where(each => each.Blueprint.Role == role).MinBy(each => each.Blueprint.Level)!.Id);
    }

    private static void Fill(City city, int y, string[] designs, Random chance)
    {
        // x moves on by one tile even after a wide building; HasRoom rejects the tiles that it
        // covers. The design changes only when one was placed, so one that doesn't fit is tried
        // again at the next x. If the turn comes to a unique design that the city already has, the
        // rest of the row stays bare.
        for (var (x, placed) = (0, 0); x < Side; x++)
        {
            var design = Blueprints.Get(city.People, designs[placed % designs.Length]).Design;
            if ((design.IsUnique && city.Find(design.Role) is not null) || !Grid.HasRoom(city, design, x, y))
                continue;
            // The upper bound of Next is exclusive: residences get levels 8 to 14, workshops 3 to
            // 12, other designs with more than 5 levels 3 to 8. The rest get the middle level
            // rounded up, such as 3 of 5 or 2 of 4.
            var level = design.Role switch
            {
                Role.Residence => chance.Next(8, 15),
                Role.Workshop => chance.Next(3, 13),
                _ when design.Levels > 5 => chance.Next(3, 9),
                _ => (design.Levels + 1) / 2,
            };
            city.Add(Blueprints.Get(city.People, design.Key, level), x, y);
            placed++;
        }
    }

    private static void FillStores(City city, Random chance)
    {
        foreach (var (resource, cap) in Treasury.CapsOf(city))
            city.Stock.Add(resource, cap * 2 / 3);
        city.Stock.Add(Resources.Premium, 2500);
        city.Stock.Add(Resources.Knowledge, 5);
        foreach (var good in Good.All)
        {
            // Dividing by quality makes finer goods scarcer: a draw of 3000 gives 3000 at quality
            // 1 but 1000 at quality 3.
            city.Stock.Add(good.Id, chance.Next(2000, 6000) / good.Quality);
            city.Stock.Add(good.Relic, chance.Next(10, 60));
        }

        // Heavier units come in smaller numbers, so that each kind has about the same total
        // weight: 600 of weight 1, or 150 of weight 4.
        foreach (var unit in Units.Of(city.People))
            city.Stock.Add(unit.BaseName, 600 / unit.Weight);
    }

    // One workshop or manufactory in five stays idle; the others are somewhere between just begun and long finished.
    private static void SetToWork(City city, Building building, Random chance)
    {
        var product = building.Blueprint.Products[chance.Next(building.Blueprint.Products.Length)];
        // Buildings with a queue go through Production.Start with the largest order. The others
        // are given their state directly, with a due time that may be past: for 3600 seconds it
        // lies between 1200 seconds ago and 3599 ahead, so about a quarter are finished.
        // Residences skip the one-in-five draw and are never idle.
        if (building.Blueprint.Design.HasQueue)
            Production.Start(city, building.Id, product.Option, Queues.LargestOrder(city, building, product));
        else if (building.Blueprint.Role == Role.Residence || chance.Next(5) > 0)
            city.Put(building with
            {
                Activity = Activity.Producing,
                Option = product.Option,
                Due = city.Now + chance.Next(-product.Seconds / 3, product.Seconds),
            });
    }
}
