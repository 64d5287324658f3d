namespace Tessary.World.Features;

/// <summary>Lays out a city that is far advanced in the game, with many busy buildings and some free land.</summary>
internal static class AdvancedCity
{
    private static readonly (int Column, int Row)[] Cleared =
        [(-1, 0), (1, 0), (-1, -1), (1, -1), (-2, 1), (2, 1), (-2, -1), (2, -1)];

    public static void Lay(City city, Random chance)
    {
        city.Land = TownPlan.Land(city.People);
        Research.GrantUpTo(city, "ascended_3");
        city.Expansions[Expansions.ByResearch] = Expansions.Earned(city) - 1;
        city.Provinces =
        [
            new Province(0, -1, [0]),
            .. Cleared.Select(cell => new Province(cell.Column, cell.Row, [.. Enumerable.Range(0, Province.Encounters)])),
        ];

        foreach (var key in (string[])["Monument1", "Monument2", "ManaGarden"])
            TownPlan.Fill(city, key);
        foreach (var design in DesignTable.Of(city.People).OrderBy(design => design.Role == Role.Street))
        {
            foreach (var building in TownPlan.Fill(city, design.Key))
                city.Put(
                    building with { BlueprintId = Blueprints.Get(city.People, design.Key, LevelOf(city, building, chance)).Id });
        }

        Connections.Renew(city);

        FillStores(city, chance);
        foreach (var building in city.Buildings.FindAll(each => each.Blueprint.Products.Length > 0))
            SetToWork(city, building, chance);
        foreach (var role in (Role[])[Role.Residence, Role.Armory])
            Construction.Upgrade(
                city, city.Buildings.Where(each => each.Blueprint.Role == role).MinBy(each => each.Blueprint.Level)!.Id);
    }

    // Residences near the main hall have higher levels, so that the town is tall in the middle and low at its edge. The
    // manufactories of the favored goods are high enough to make sentient goods, and some also make ascended ones.
    private static int LevelOf(City city, Building building, Random chance) => building.Blueprint.Design switch
    {
        { Role: Role.TownHall } => 12,
        { Role: Role.WorkerHut } => 4,
        { Role: Role.Trader } => 8,
        { Role: Role.Residence } =>
            Math.Clamp(16 - LocalCity.Distance(building, city.Find(Role.TownHall)!) / 2 + chance.Next(-2, 3), 2, 14),
        { Role: Role.Workshop } => chance.Next(4, 13),
        { Good: { } good } when city.BoostedGoods.Contains(good.Id) => chance.Next(12, 16),
        { Levels: > 5 } => chance.Next(4, 9),
        var design => (design.Levels + 1) / 2,
    };

    private static void FillStores(City city, Random chance)
    {
        foreach (var (resource, cap) in Treasury.CapsOf(city))
            city.Stock.Add(resource, cap * 2 / 3);
        city.Stock.Add(Resources.Premium, 2500);
        city.Stock.Add(Resources.Knowledge, 5);
        foreach (var good in Good.All)
        {
            city.Stock.Add(good.Id, chance.Next(2000, 6000) / good.Quality);
            city.Stock.Add(good.Relic, chance.Next(10, 60));
            city.Stock.Add($"sentient{good.Id}", 900 / good.Quality);
            city.Stock.Add($"ascended{good.Id}", 600 / good.Quality);
        }

        foreach (var unit in Units.Of(city.People))
            city.Stock.Add(unit.BaseName, 600 / unit.Weight);
    }

    // One workshop or manufactory in five stays idle. The work of the others has just begun, is half done, or is finished.
    private static void SetToWork(City city, Building building, Random chance)
    {
        var product = building.Blueprint.Products[chance.Next(building.Blueprint.Products.Length)];
        if (building.Blueprint.Design.HasQueue)
            Production.Start(city, building.Id, product.Option, Queues.LargestOrder(city, building, product));
        else if (building.Blueprint.IsAutomatic || chance.Next(5) > 0)
            city.Put(building with
            {
                Activity = Activity.Producing,
                Option = product.Option,
                OrderedProduct = building.Blueprint.IsAutomatic ? null : product,
                Due = city.Now + chance.Next(-product.Seconds / 3, product.Seconds),
            });
    }
}
