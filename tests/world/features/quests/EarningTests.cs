using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>Quests pay for what players do.</summary>
public sealed class EarningTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public Task The_first_quests_count_an_order_at_once_but_not_if_it_is_called_off() => VisitAsync(turn =>
    {
        var city = turn.City;
        var (quest, barracks) = (Begin<Story>(city, 160), city.Find(Role.Barracks)!);
        city.Orders.Clear();
        for (var time = 0; time < 3; time++)
        {
            Production.Start(city, barracks.Id, option: 1, amount: 5);
            Assert.Equal(5, quest.Counts[0]);
            Production.Cancel(city, barracks.Id, 0);
            Assert.Equal(0, quest.Counts[0]);
        }

        Production.Start(city, barracks.Id, option: 1, amount: quest.Goals[0].Amount);
        Production.WindUp(city, barracks);
        Assert.True(Quests.IsDone(turn, quest));
    });

    [Theory]
    [InlineData("Workshop", "quest_sc_produce", 5)]
    [InlineData("MagicAcademy", "quest_sc_spell", 4)]
    [InlineData("Barracks", "quest_sc_army", 5)]
    public Task All_other_quests_count_an_order_when_it_is_finished(string key, string icon, int kinds) => VisitAsync(turn =>
    {
        var city = turn.City;
        var maker = city.Buildings.Find(building => building.Blueprint.Design.Key == key)!;
        city.Orders.Clear();
        Production.Rest(city, maker, city.Now);
        city.Quests.Clear();
        BeginAll<Errands>(city);
        BeginAll<EventLine>(city);
        BeginAll<SeasonQuests.DailyQuests>(city);
        BeginAll<SeasonQuests.WeeklyQuests>(city);
        BeginAll<AdventureQuests>(city);

        Production.Start(city, maker.Id, option: 1, amount: 1);
        Production.Cancel(city, maker.Id, 0);
        Production.Start(city, maker.Id, option: 1, amount: 1);
        Assert.Equal(0, KindsThatCounted());

        Production.Hurry(city, maker.Id);
        Production.WindUp(city, city.Get(maker.Id));
        Assert.Equal(kinds, KindsThatCounted());

        int KindsThatCounted() => city.Quests
            .Where(quest => quest.Goals.Index().Any(goal => goal.Item.Icon == icon && quest.Counts[goal.Index] == 1))
            .DistinctBy(quest => quest.Of).Count();
    });

    [Fact]
    public Task An_adventure_pays_for_no_building_because_it_can_be_sold_and_built_again() => VisitAsync(turn =>
    {
        var city = turn.City;
        city.Quests.Clear();
        BeginAll<AdventureQuests>(city);
        var sight = Blueprints.Get(city.People, "Culture1");
        var (x, y) = Grid.NearestRoom(city, new Building(0, sight.Id, 20, 20))!.Value;

        Production.Complete(city, city.Get(Construction.Place(city, sight.Id, x, y)), city.Now);

        Assert.All(city.Quests, quest => Assert.Equal(0, quest.Counts[0]));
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

    private static void BeginAll<TKind>(City city)
        where TKind : QuestKind, new() =>
        Array.ForEach(new TKind().Plans, plan => Quests.Begin<TKind>(city, plan));

    private async Task VisitAsync(Action<Turn> visit) => World.Visit((await NewPlayerAsync()).Guest.playerId, visit);
}
