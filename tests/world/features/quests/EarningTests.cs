using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>Quests pay for what players do.</summary>
public sealed class EarningTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public Task Orders_count_once_and_not_if_they_are_called_off() => VisitAsync(turn =>
    {
        var city = turn.City;
        city.Orders.Clear();
        var (quest, barracks) = (Begin<SeasonQuests.WeeklyQuests>(city, 36), city.Find(Role.Barracks)!);
        for (var time = 0; time < 3; time++)
        {
            Production.Start(city, barracks.Id, option: 1, amount: 5);
            Production.Cancel(city, barracks.Id, 0);
        }

        Assert.Equal(0, quest.Counts[0]);
        Production.Start(city, barracks.Id, option: 1, amount: 5);
        Assert.Equal(5, quest.Counts[0]);

        quest.Counts[0] = quest.Goals[0].Amount;
        Production.WindUp(city, barracks);
        Assert.True(Quests.IsDone(turn, quest));
    });

    [Fact]
    public Task An_adventure_pays_for_trained_troops_but_for_nothing_that_can_be_called_off_or_sold() => VisitAsync(turn =>
    {
        var city = turn.City;
        city.Orders.Clear();
        List<QuestUnderway> quests = [.. AdventureQuests.All.Select(plan => Quests.Begin<AdventureQuests>(city, plan))];
        Building[] makers = [city.Find(Role.Workshop)!, city.Find(Role.Academy)!, city.Find(Role.Barracks)!];
        foreach (var maker in makers)
        {
            Production.Rest(city, maker, city.Now);
            Production.Start(city, maker.Id, option: 1, amount: 1);
        }

        var sight = Blueprints.Get(city.People, "Culture1");
        var (x, y) = Grid.NearestRoom(city, new Building(0, sight.Id, 20, 20))!.Value;
        Production.Complete(city, city.Get(Construction.Place(city, sight.Id, x, y)), city.Now);
        Assert.All(quests, quest => Assert.Equal(0, quest.Counts[0]));

        Production.Hurry(city, makers[2].Id);
        Production.Pickup(city, makers[2]);
        Assert.Equal(1, quests.Sum(quest => quest.Counts[0]));
    });

    [Fact]
    public Task A_street_is_no_construction() => VisitAsync(turn =>
    {
        var city = turn.City;
        var (quest, trail) = (Begin<SeasonQuests.WeeklyQuests>(city, 37), Blueprints.Get(city.People, "Trail"));
        var (x, y) = Grid.NearestRoom(city, new Building(0, trail.Id, 20, 20))!.Value;

        Construction.Pave(city, trail.Id, x, y);

        Assert.Equal(0, quest.Counts[0]);
    });

    [Fact]
    public Task Crafting_counts_when_it_is_finished_and_not_when_it_is_called_off() => VisitAsync(turn =>
    {
        var city = turn.City;
        var quest = Begin<SeasonQuests.WeeklyQuests>(city, 46);
        city.Workbench.Offer = [1];
        Crafting.Start(city, 1, withDiamonds: false);
        Crafting.Cancel(city);
        Assert.Equal(0, quest.Counts[0]);

        Crafting.Start(city, 1, withDiamonds: false);
        Crafting.Hurry(city);
        CraftService.CollectCraftedItems(turn, new());

        Assert.Equal(1, quest.Counts[0]);
    });

    [Fact]
    public Task Of_a_purchase_from_the_wholesaler_the_goods_count_and_not_the_coins() => VisitAsync(turn =>
    {
        var quest = Begin<Errands>(turn.City, 13);
        var offer = Wholesaler.Describe(turn).npcTrades.First(offer => offer.money > 0);

        Wholesaler.Sell(turn, offer.id);

        Assert.Equal(offer.offer.value, quest.Counts[0]);
    });

    [Fact]
    public Task A_season_asks_for_no_technology_when_all_are_researched() => VisitAsync(turn =>
    {
        turn.City.Researched.UnionWith(Technologies.All.Select(technology => technology.Key));
        for (var week = 0; week < 10; week++)
        {
            SeasonQuests.DealWeekly(turn);
            Assert.DoesNotContain(turn.City.Quests, quest => quest.Goals.Any(goal => goal.Icon == "quest_sc_research")
                && quest.Kind is SeasonQuests);
        }
    });

    private static QuestUnderway Begin<TKind>(City city, int plan)
        where TKind : QuestKind, new() =>
        Quests.Begin<TKind>(city, new TKind().Plans.Single(each => each.Id == plan));

    private async Task VisitAsync(Action<Turn> visit) => World.Visit((await NewPlayerAsync()).Guest.playerId, visit);
}
