using Tessary.World.Features;

namespace Tessary.World.Tests.Playthrough;

/// <summary>What a player with plans does from the third chapter on: researches everything, and keeps the city growing.</summary>
internal sealed partial class Newcomer
{
    /// <summary>How much of each late good, such as orcs, the player keeps for the next buildings.</summary>
    private const int LateGoods = 400;

    private bool IsSettled => hasPlans && Chapter > 2;

    private int Homes => Math.Min(8 + 2 * Chapter, 24);

    private bool Prosper() => Enchant() || ProvideGoods() || MakeRoom() || Earn() || Conquer() || Ponder() || Enlarge() || Help();

    /// <summary>
    /// Prefers a late good if the city has too little of it, and saves the costs of ordinary goods that the city has plenty of.
    /// </summary>
    private int? Choose(Building idle, int usual)
    {
        var late = idle.Blueprint.Products.LastOrDefault(each => each.Resource != idle.Blueprint.Products[0].Resource
            || each.Resource == Resources.Orcs);
        return late is not null && city.Stock[late.Resource] < LateGoods && city.Stock.MissingFor(late.Costs).Count == 0
            ? late.Option
            : idle.Blueprint.Design.Good is { } good && city.Stock[good.Id] > 200 * Chapter ? null : usual;
    }

    /// <summary>Keeps two spells of each kind.</summary>
    private bool Enchant() => city.Find(Role.Academy) is { IsConnected: true, Finished: { } finished } academy
        ? Queues.Waiting(city, academy).Count < finished.QueueSlots
            && finished.Products.Where(each => city.Stock[each.Resource] < 2).OrderBy(each => city.Stock[each.Resource]).ToList()
                .Exists(each => Can(() => Production.Start(city, academy.Id, each.Option, 1)))
        : city.Find(Role.Academy) is null && (Place("MagicAcademy") || ClearMonuments());

    private bool Joust() => Tournaments.Provinces(turn).Exists(each => !each.IsFinished && each.SecondsLeft(city) == 0
        && Can(() => UnlockEncounterService.UnlockEncounterByTrading(
            turn, new RequestUnlockEncounterServiceUnlockEncounterByTrading(each.Column, each.Row, 0))));

    /// <summary>Sells the small monuments if they leave no room for the academy.</summary>
    private bool ClearMonuments()
    {
        if (Ground.FindPlace(city, Blueprints.Get(city.People, "MagicAcademy")) is not null)
            return false;
        AllOf("Culture1").ForEach(each => Construction.Sell(city, each.Id));
        return true;
    }

    /// <summary>Provides the goods that the next technologies lack, and some of each other good.</summary>
    private bool ProvideGoods()
    {
        var missing = Steps().SelectMany(each => city.Stock.MissingFor(each.Costs).Keys).ToHashSet();
        return Good.All.Where(each => Mayor.IsKnown(city, Blueprints.Get(city.People, each.Label)))
            .Where(each => missing.Contains(each.Id) || city.Stock[each.Id] < 100 * Chapter)
            .OrderBy(each => !missing.Contains(each.Id)).ThenBy(each => city.Stock[each.Id]).ToList()
            .Exists(each => Lift(each.Label, missing.Contains(each.Id) ? 2 : 1 + Chapter / 8, 1 + Chapter)
                || (missing.Contains(each.Id) && Buy(each.Id)))
            || (AllOf("ManaGarden").Count < 3 && Place("ManaGarden"));
    }

    /// <summary>Enlarges the main hall before the stores are full.</summary>
    private bool MakeRoom() =>
        Treasury.CapsOf(city).Any(cap => city.Stock[cap.Key] > cap.Value * 7 / 10) && Raise(city.Find(Role.TownHall)!);

    /// <summary>Raises homes and workshops with the chapter, even while a technology waits to be paid for.</summary>
    private bool Earn() => city.Stock[Resources.Supplies] * 9 < city.Stock[Resources.Money]
        ? Lift("Workshop", 6 + Chapter / 2, 2 + Chapter) || Lift("Residential", Homes, 2 + Chapter)
        : Lift("Residential", Homes, 2 + Chapter) || Lift("Workshop", 6 + Chapter / 2, 2 + Chapter);

    private bool Lift(string key, int count, int level) => (AllOf(key).Count < count && Place(key))
        || (AllOf(key).MinBy(each => each.Blueprint.Level) is { } lowest && lowest.Blueprint.Level < level && Raise(lowest));

    /// <summary>Clears the provinces that the next gate asks for.</summary>
    private bool Conquer() => Array.Find(Technologies.All, each => each.Gate > 0 && !Research.IsOpen(city, each)) is { } next
        && Expansions.ClearedProvinces(city) <= next.Gate + 1 && (Explore() || Drill());

    /// <summary>Buys knowledge with half of what the city can spare.</summary>
    private bool Ponder() =>
        Steps().Exists(each => Research.IsOpen(city, each) && each.Knowledge > city.Invested.GetValueOrDefault(each.Key))
        && new[] { (1, Resources.Money), (2, Resources.Supplies) }.Any(each =>
            2 * Research.PriceOfPackage(city, each.Item1) <= SpareOf(each.Item2)
            && Can(() => Research.BuyKnowledge(city, each.Item1)));

    /// <summary>Builds with all that the city can spare.</summary>
    private bool Enlarge() => new[] { "Workshop", "Residential", "Barracks", "Armory" }.Any(key =>
            AllOf(key).MinBy(each => each.Blueprint.Level) is { Blueprint.Next: { } next } lowest
            && next.Costs.All(cost => cost.Value <= SpareOf(cost.Key)) && Raise(lowest))
        || (Census.Of(city).CultureLevel < Census.CultureBonuses.Length - 1 && Adorn());

    /// <summary>What is left of a resource after paying for all technologies that have their knowledge.</summary>
    private int SpareOf(string resource) => city.Stock[resource] - Steps()
        .Where(each => each.Knowledge == city.Invested.GetValueOrDefault(each.Key))
        .Sum(each => each.Costs.GetValueOrDefault(resource));

    private bool Adorn() => (IsSettled && (Place("Culture4") || Place("Culture3"))) || Place("Culture2") || Place("Culture1");
}
