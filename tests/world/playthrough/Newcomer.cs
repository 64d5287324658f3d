using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Playthrough;

internal enum Act
{
    Nothing,

    /// <summary>The player only collected goods or started productions.</summary>
    Chore,

    Deed,
}

/// <summary>Plays like a person, who does one thing at a time.</summary>
/// <param name="hasPlans">Whether the player also scouts, trades, grows and buys knowledge when no quest asks for it.</param>
internal sealed partial class Newcomer(LocalWorld world, int player, bool hasPlans)
{
    private const int SecondsBetweenRounds = 330;

    private readonly Random chance = new(5);
    private Turn turn = null!;
    private City city = null!;
    private long lastRound;

    public int Chapter => Research.ChapterOf(city);

    public bool HasFullStores => new[] { Resources.Money, Resources.Supplies }.Any(each => Treasury.RoomFor(city, each) == 0);

    /// <summary>Whether the player does more than the story asks for. Without plans, this begins after all great goals.</summary>
    private bool IsAtHome => hasPlans || city.GreatGoalsReached == GreatGoal.Count;

    /// <summary>Whether a technology has all its knowledge and only has to be paid for.</summary>
    private bool IsSaving =>
        Steps().Exists(each => Research.IsOpen(city, each) && each.Knowledge == city.Invested.GetValueOrDefault(each.Key));

    /// <summary>The titles of the story's current quests.</summary>
    public string Asked => string.Join(", ", city.Quests.Where(quest => quest.Kind is Story).Select(quest => quest.Plan.Title));

    /// <summary>Moves all buildings to straight streets, so that the city has room to grow.</summary>
    public void Settle() => Visit(() =>
    {
        foreach (var street in city.Buildings.FindAll(each => each.Blueprint.Role == Role.Street))
            Construction.Sell(city, street.Id);
        foreach (var building in city.Buildings.FindAll(each => each.Blueprint.Role != Role.TownHall))
        {
            var (x, y, way) = Ground.FindPlace(city, building.Blueprint, building)!.Value;
            Construction.Move(city, building.Id, x, y);
            way.ForEach(Pave);
        }

        return Act.Nothing;
    });

    /// <summary>Does the most useful thing that is possible.</summary>
    /// <param name="secondsLeft">How long the player stays.</param>
    /// <param name="secondsAway">How long the player is away afterwards.</param>
    public Act Step(int secondsLeft, int secondsAway) => Visit(() =>
    {
        if (Finish())
            return Act.Deed;
        if (Collect() | Order(secondsLeft, secondsAway))
            return Act.Chore;
        if (Learn() || Expand() || Claim() || Hire() || Pursue())
            return Act.Deed;
        if (IsSettled)
            return Prosper() ? Act.Deed : Act.Nothing;
        return Provide() || (((IsAtHome && !IsSaving) || IsAskedToExplore) && (Explore() || Drill()))
            || (IsAtHome && Grow()) || (hasPlans && (Study() || Help()))
            ? Act.Deed
            : Act.Nothing;
    });

    private Act Visit(Func<Act> act)
    {
        var result = Act.Nothing;
        world.Visit(player, visit =>
        {
            (turn, city) = (visit, visit.City);
            result = act();
        });
        return result;
    }

    private bool Finish()
    {
        foreach (var (id, hasBegun) in city.Occasions.ToList())
        {
            if (!hasBegun)
                SeasonalEventsService.ConfirmEventStarted(turn, new RequestSeasonalEventsServiceConfirmEventStarted(id));
        }

        if (city.Scout is { } scout && Timeline.HasCome(scout.Due, city.Now))
        {
            Scouting.Finish(city, scout.Column, scout.Row, false);
            return true;
        }

        return (GreatGoal.Of(city) is { } great && Can(() => great.Finish(turn)))
            || city.Quests.Where(quest => quest.Kind is not AdventureQuests && Quests.IsDone(turn, quest)).ToList()
                .Exists(quest => Can(() => Quests.Finish(turn, quest)));
    }

    private bool Collect()
    {
        if (city.Now - lastRound < SecondsBetweenRounds && !city.Buildings.Exists(IsReady))
            return false;
        lastRound = city.Now;
        return city.Buildings.Where(each => each.Blueprint.Products.Length > 0).ToList()
            .Sum(each => Production.Pickup(city, each).Count) > 0;
    }

    private bool IsReady(Building building) => building.Blueprint.Design.HasQueue
        ? Queues.Ready(city, building).Count > 0
        : building is { Activity: Activity.Producing, IsConnected: true }
        && Timeline.Remaining(city, building, building.Due) == 0;

    /// <summary>
    /// Starts the shortest production if it ends before the player leaves, or else the longest production that ends before the
    /// next visit.
    /// </summary>
    private bool Order(int secondsLeft, int secondsAway)
    {
        var begun = 0;
        foreach (var idle in city.Buildings.FindAll(each =>
            each is { Activity: Activity.Idle, IsConnected: true }
            && each.Blueprint.Role is Role.Workshop or Role.Manufactory or Role.Armory))
        {
            int? option = Array.Exists(idle.Blueprint.Products, each => each.Seconds < secondsLeft)
                ? 1
                : Mayor.LongestWithin(secondsLeft + secondsAway, idle.Blueprint);
            if (IsSettled)
                option = Choose(idle, option.Value);
            if (option is { } chosen && Can(() => Production.Start(city, idle.Id, chosen, 1)))
                begun++;
        }

        return begun > 0;
    }

    private bool Learn()
    {
        foreach (var technology in Steps())
        {
            if (!Research.IsOpen(city, technology))
            {
                if (Can(() => Research.OpenGate(city, technology.IdFor(city.People))))
                    return true;
                continue;
            }

            var lacking = technology.Knowledge - city.Invested.GetValueOrDefault(technology.Key);
            if (lacking == 0 && Can(() => Research.Pay(city, technology)))
                return true;
            if (lacking > 0 && city.Stock[Resources.Knowledge] > 0)
            {
                Research.Invest(city, technology, Math.Min(lacking, city.Stock[Resources.Knowledge]));
                return true;
            }
        }

        return false;
    }

    private List<Technology> Steps() =>
        [.. IsSettled ? Technologies.All.Where(each => Mayor.IsNext(city, each)) : Mayor.NextSteps(city)];

    private bool Expand() =>
        new[] { Expansions.ByResearch, Expansions.ByProvinces }.Any(kind => Ground.NextSquare(city) is { } next
        && Can(() => Expansions.Unlock(city, next.X, next.Y, kind, usePremium: false)));

    /// <summary>Takes a reward that the player has to choose or buy.</summary>
    private bool Claim() => city.Inventory.Where(each => each.Type == Inventory.Kits).ToList().Exists(tome => Can(() =>
            RewardSelectionKitService.ChooseOne(
                turn, new RequestRewardSelectionKitServiceChooseOne(tome.Id, tome.SubType == "tome_trade" ? 2 : 0))))
        || (SeasonPass.Running(turn) is not null
            && Enumerable.Range(1, SeasonLevel.ReachedWith(city.Stock[SeasonQuests.Experience]))
            .Any(level => Can(() => SeasonPass.Claim(turn, level, SeasonLevel.All[level - 1].Rewards.Length - 1))))
        || Can(() => EventLine.CollectMilestone(turn))
        || (EventLine.Running(turn) is { } running && EventPlayRules.ThemeOf(running) is { Chests.Length: > 0 } theme
            && city.EventPlay.Offer.ToList().Exists(
                kind => Can(() => EventPlayRules.Open(turn, EventChest.Id(theme, kind), running.Id))));

    /// <summary>Hires another builder, which is the best use of diamonds.</summary>
    private bool Hire() => city.Find(Role.WorkerHut) is { } hut && Raise(hut);

    private static bool Can(Action plan)
    {
        try
        {
            plan();
            return true;
        }
        catch (RefusalException)
        {
            return false;
        }
    }
}
