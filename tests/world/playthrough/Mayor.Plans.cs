using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

internal sealed partial class Mayor
{
    private const int Homes = 24;

    /// <summary>The technologies that lead to the last chapter.</summary>
    private static readonly HashSet<Technology> Way = WayTo(Technologies.All.First(each => each.Chapter == Chapter.All.Length));

    /// <summary>Returns the technologies to research next. Technologies that the story asks for come first.</summary>
    public static IEnumerable<Technology> NextSteps(City city)
    {
        var asked = city.Quests.Where(quest => quest.Kind is Story).SelectMany(quest => quest.Plan.Goals)
            .Select(goal => Array.Find(
                Technologies.All, each =>
                    goal.Hint(city) == $"Research {each.Name} first." || goal.Text(city) == $"Research: {each.Name}"))
            .OfType<Technology>().SelectMany(WayTo).ToHashSet();
        return Technologies.All.Where(each => IsNext(city, each) && (asked.Contains(each) || IsUseful(each)))
            .OrderBy(each => !asked.Contains(each)).ThenBy(each => !Way.Contains(each)).ThenBy(each => each.Column);
    }

    /// <summary>Returns the option of the longest order for a building's main product that is done within this time.</summary>
    public static int LongestWithin(int seconds, Blueprint blueprint) => blueprint.Products
        .Where(each => each.Resource == blueprint.Products[0].Resource && each.Seconds <= seconds)
        .MaxBy(each => each.Seconds)?.Option ?? 1;

    public static bool IsNext(City city, Technology technology) => !city.Researched.Contains(technology.Key)
        && Technologies.ParentsOf(technology).All(parent => city.Researched.Contains(parent.Key));

    /// <summary>Returns the technology and all technologies that it requires.</summary>
    private static HashSet<Technology> WayTo(Technology last)
    {
        var way = new HashSet<Technology>();
        Add(last);
        return way;

        void Add(Technology technology)
        {
            if (way.Add(technology))
                Technologies.ParentsOf(technology).ToList().ForEach(Add);
        }
    }

    private void Learn()
    {
        saved = [];
        foreach (var technology in NextSteps(city).ToList())
        {
            var id = technology.IdFor(city.People);
            if (!Research.IsOpen(city, technology)
                && !Order(new RequestResearchServiceUnlockGate(id), () => Research.OpenGate(city, id)))
                continue;
            var lacking = technology.Knowledge - city.Invested.GetValueOrDefault(technology.Key);
            var points = Math.Min(lacking, city.Stock[Resources.Knowledge]);
            if (points > 0)
                Order(new RequestResearchServiceInvest(id, points), () => Research.Invest(city, technology, points));
            if (points == lacking && !Order(new RequestResearchServicePayTechnology(id), () => Research.Pay(city, technology))
                && saved.Count == 0)
                saved = technology.Costs;
        }
    }

    /// <summary>Whether the technology leads to the last chapter, or helps a young city to grow.</summary>
    private static bool IsUseful(Technology technology) => Way.Contains(technology)
        || technology.Chapter < 6
        && (technology.GivesExpansion || technology.Opens.Length > 0
            || technology.Unlocks.Any(unlock => unlock is { Level: 1 } or { Design: "Residential" or "Workshop" or "Townhall" }));

    /// <summary>Buys knowledge with the coins and supplies that the city can spare.</summary>
    private void Study()
    {
        foreach (var (id, resource) in ((int, string)[])[(1, Resources.Money), (2, Resources.Supplies)])
        {
            while (city.Stock[Resources.Knowledge] < 20
                && Research.PriceOfPackage(city, id) <= (city.Stock[resource] - saved.GetValueOrDefault(resource)) / 2
                && Order(
                    new RequestCityResourcesServiceBuyResourcePackage($"{id}", "KNOWLEDGE_POINTS_PLAYER"),
                    () => Research.BuyKnowledge(city, id)))
                continue;
        }
    }

    private void Explore()
    {
        var isAsked = quests.SelectMany(quest => quest.successConditions)
            .Any(each => each.iconType is "quest_sc_scout" or "quest_sc_encounter");
        var gate = Technologies.All.Where(each => each.Gate > 0 && !Research.IsOpen(city, each)).Select(each => each.Gate)
            .FirstOrDefault();
        if (!isAsked && Expansions.ClearedProvinces(city) >= gate + 1)
            return;
        if (city.Scout is null && city.Provinces.Count(province => !province.IsCleared) < 3)
        {
            foreach (var (column, row) in Scouting.Frontier(city).ToList())
            {
                if (Order(new RequestWorldMapScoutServiceStartScouting(column, row), () => Scouting.Start(city, column, row)))
                    break;
            }
        }

        foreach (var province in city.Provinces.FindAll(each => !each.IsCleared))
        {
            foreach (var encounter in Enumerable.Range(0, Province.Encounters).Except(province.SolvedEncounters))
            {
                Order(
                    new RequestUnlockEncounterServiceUnlockEncounterByTrading(province.Column, province.Row, encounter),
                    () => Treasury.Pay(city, Encounters.CostsOf(province, encounter)));
            }
        }
    }

    private void Expand()
    {
        foreach (var kind in (string[])[Expansions.ByResearch, Expansions.ByProvinces])
        {
            while (Ground.NextSquare(city) is { } next
                && Order(
                    new RequestCityMapServiceUnlockArea(next.X, next.Y, kind),
                    () => Expansions.Unlock(city, next.X, next.Y, kind, usePremium: false)))
                continue;
        }
    }

    private void Grow()
    {
        purse = Math.Max(purse, city.Stock[Resources.Money] - saved.GetValueOrDefault(Resources.Money));
        var hall = city.Find(Role.TownHall)!;
        var next = Technologies.All.Where(each => IsNext(city, each)).Select(each => each.Costs)
            .Append(hall.Blueprint.Next?.Costs ?? []).ToList();
        if (Treasury.CapsOf(city).Any(cap => next.Exists(costs => costs.GetValueOrDefault(cap.Key) > cap.Value * 9 / 10)))
            Raise(hall, isNeeded: true);
        if (LastChapter > 1 && Census.Of(city).CultureLevel < Census.CultureBonuses.Length - 1)
            Beautify();
        var isAtWork = true;
        while (isAtWork && Census.Of(city).FreeBuilders > 0)
        {
            var (homes, mostHomes) = (AllOf("Residential"), Math.Min(10 + 2 * LastChapter, Homes));
            var scarce = Good.All.Where(good => city.Stock[good.Id] < 500 * LastChapter).OrderBy(good => city.Stock[good.Id])
                .ToList();
            if (LastChapter > 5 && saved.Count == 0 && scarce.Count == 0)
                return;
            isAtWork = homes.Sum(home => home.Blueprint.Level) < homes.Count * (2 + LastChapter)
                && Improve("Residential", mostHomes)
                || Treasury.RoomFor(city, Resources.Supplies) > 3 * city.Stock[Resources.Supplies]
                && Improve("Workshop", 4 + LastChapter / 2)
                || scarce.Exists(good => Improve(good.Label, 1 + LastChapter / 8))
                || Improve("Residential", mostHomes);
        }
    }

    private bool Improve(string key, int count) =>
        AllOf(key).Count < count && Place(Blueprints.Get(city.People, key), isNeeded: false) || Upgrade(key);

    private void Produce(int secondsAway)
    {
        foreach (var idle in city.Buildings.FindAll(each => each is { Activity: Activity.Idle, IsConnected: true })
                     .Where(each => each.Blueprint.Role is Role.Workshop or Role.Manufactory)
                     .GroupBy(each => (each.Blueprint.Role, Option: LongestWithin(secondsAway, each.Blueprint))))
        {
            var option = idle.Key.Option;
            List<int> able = [.. idle.Select(each => each.Id).Where(id => Can(() => Production.Start(city, id, option, 1)))];
            if (able.Count > 0)
                orders.Add(new RequestCityProductionServiceStartProductions(able, option, 1));
        }

        if (Technologies.All.Where(each => IsNext(city, each)).SelectMany(each => city.Stock.MissingFor(each.Extra).Keys)
            .FirstOrDefault() is { } spell)
            Queue(Role.Academy, product => product.Resource == spell, 1);
    }

    private void Queue(Role role, Predicate<Product> choice, int amount)
    {
        if (city.Find(role) is { Finished: { } finished, IsConnected: true, Activity: not Activity.UnderConstruction } site
            && Queues.Waiting(city, site).Count < finished.QueueSlots)
        {
            foreach (var product in finished.Products.Where(each => choice(each)))
            {
                var size = Math.Min(amount, Queues.LargestOrder(city, site, product));
                if (Order(
                    new RequestCityProductionServiceStartProductions([site.Id], product.Option, size),
                    () => Production.Start(city, site.Id, product.Option, size)))
                    return;
            }
        }
    }
}
