namespace Tessary.World.Features;

/// <summary>
/// Lays out new cities. In the tutorial, all buildings must stand in the same places as in the client's own copy of the city.
/// </summary>
internal static class Founding
{
    private static readonly Cell[] HumanTrails =
        [.. Line(17, 10, 17, 14), new(21, 6), .. Line(22, 6, 22, 14), .. Line(23, 10, 24, 10)];

    private static readonly Cell[] ElvenTrails = [.. Line(17, 9, 17, 12), .. Line(18, 12, 24, 12), .. Line(22, 7, 22, 11)];

    public static City Found(StartingWorld start, People people, int seed, long now)
    {
        var chance = new Random(seed);
        var city = new City
        {
            Race = people.Id,
            Now = now,
            BoostedGoods = ["marble", Good.Of(2, chance.Next(3)).Id, Good.Of(3, chance.Next(3)).Id],
        };
        if (start == StartingWorld.Advanced)
            AdvancedCity.Lay(city, chance);
        else if (start == StartingWorld.HeadStart)
            LayWithHeadStart(city);
        else if (start == StartingWorld.AfterTutorial)
            PlayTutorial(city);
        else
            LayFresh(city);
        foreach (var feature in Feature.All)
            feature.Found(city, start, chance);
        Timeline.GainKnowledge(city);
        return city;
    }

    /// <summary>Turns a fresh city into a city after the tutorial, and lets each feature add its part.</summary>
    public static void CompleteTutorial(City city, Random chance)
    {
        PlayTutorial(city);

        // The supplies that the player has ordered in the tutorial may have been ready already.
        city.Put(city.Find(Role.Workshop)! with { Due = city.Now });
        foreach (var feature in Feature.All)
            feature.Found(city, StartingWorld.AfterTutorial, chance);
    }

    public static IEnumerable<Cell> Line(int fromX, int fromY, int toX, int toY) =>
        from x in Enumerable.Range(fromX, toX - fromX + 1)
        from y in Enumerable.Range(fromY, toY - fromY + 1)
        select new Cell(x, y);

    /// <summary>Lays out the city anew, and then does in it what a player does in the tutorial.</summary>
    private static void PlayTutorial(City city)
    {
        LayFresh(city);
        var people = city.People;
        var row = people.Pick(9, 8);

        int Build(string design, int x, int y) => Finish(city, Construction.Place(city, Blueprints.Get(people, design).Id, x, y));

        void Study(string key)
        {
            var technology = Research.Open(city, $"{people.Id}_{key}");
            Research.Invest(city, technology, technology.Knowledge);
            Research.Pay(city, technology);
        }

        foreach (var cell in Line(17, row - 2, 17, row))
            Build("Trail", cell.X, cell.Y);
        var residence = Build("Residential", 15, row);
        Study("workshop_s");
        var workshop = Build("Workshop", 18, row - 2);
        Study("wealth_s_1");
        Build("Culture1", 22, 4);
        Production.Start(city, workshop, option: 1, amount: 1);
        var hut = city.Find(Role.WorkerHut)!.Id;
        Construction.Move(city, hut, 21, 0);
        foreach (var id in (int[])[residence, hut])
        {
            Construction.Upgrade(city, id);
            Finish(city, id);
        }

        // The player scouts the first province, and wins its first encounter by trade.
        Treasury.Pay(city, new Amounts { [Resources.Money] = 100, [Resources.Supplies] = 77, ["marble"] = 3 });
        Treasury.Receive(city, new Amounts { [Resources.Knowledge] = 1, ["relic_marble"] = 1 });
        city.Provinces = [new Province(0, -1, [0])];
        city.IsTutorialPending = false;
    }

    private static void LayFresh(City city)
    {
        var people = city.People;
        city.IsTutorialPending = true;
        city.Buildings = [];
        city.Orders = [];
        city.Expansions = [];
        city.Invested = [];
        city.Researched = [];
        city.Land = Expansions.Rectangle(15, 0, 15, 15);
        city.Stock = new Stock
        {
            Amounts =
            {
                [Resources.Money] = 12_000, [Resources.Supplies] = 1200, [Resources.Premium] = 200,
                [Resources.Knowledge] = Timeline.KnowledgeCap, ["marble"] = 3,
            },
        };
        Research.GrantUpTo(city, "main_hall_s");

        city.Add(Blueprints.Get(people, "Townhall"), 15, 0);
        city.Add(Blueprints.Get(people, "WorkerHut"), people.Pick(23, 18), people.Pick(11, 9));
        foreach (var cell in people.Pick(HumanTrails, ElvenTrails))
            city.Add(Blueprints.Get(people, "Trail"), cell.X, cell.Y);
    }

    private static void LayWithHeadStart(City city)
    {
        PlayTutorial(city);
        Research.GrantUpTo(city, "manufactories_1");
        foreach (var role in (Role[])[Role.TownHall, Role.WorkerHut])
        {
            var building = city.Find(role)!;
            city.Put(building with { BlueprintId = building.Blueprint.Next!.Id });
        }

        GatherInTheMiddle(city);
        Treasury.Receive(
            city, new Amounts { [Resources.Money] = 70_000, [Resources.Supplies] = 7000, [Resources.Premium] = 350 });
        Treasury.Receive(city, Good.All.Where(good => good.Quality == 1).ToDictionary(good => good.Id, _ => 100));
    }

    // Moves the tutorial's city from the corner of its land to the middle, for a better first view.
    private static void GatherInTheMiddle(City city)
    {
        var row = 2 + city.Find(Role.TownHall)!.Blueprint.Length;
        city.Buildings.RemoveAll(building => building.Blueprint.Role == Role.Street);
        foreach (var cell in (Cell[])[.. Line(15, row, 27, row), .. Line(24, 2, 24, row - 1), .. Line(24, row + 1, 24, 12)])
            city.Add(Blueprints.Get(city.People, "Trail"), cell.X, cell.Y);
        (Role, int, int)[] places =
        [
            (Role.TownHall, 18, 2), (Role.WorkerHut, 25, 2), (Role.Culture, 25, row - 1), (Role.Residence, 15, row + 1),
            (Role.Workshop, 19, row + 1),
        ];
        foreach (var (role, x, y) in places)
            city.Put(city.Find(role)! with { X = x, Y = y });
    }

    private static int Finish(City city, int id)
    {
        Production.Rest(city, city.Get(id), city.Now);
        return id;
    }
}
