using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>Quests pay for what players do, and not for what they take back at once.</summary>
public sealed class EarningTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public Task Troops_that_are_called_off_and_ordered_again_count_once_a_day() => VisitAsync(turn =>
    {
        var city = turn.City;
        var (quest, barracks) = (Begin<AdventureQuests>(city, 7), city.Find(Role.Barracks)!.Id);
        city.Orders.Clear();
        for (var time = 0; time < 3; time++)
        {
            Production.Start(city, barracks, option: 1, amount: 5);
            Production.Cancel(city, barracks, 0);
        }

        Assert.Equal(5, quest.Counts[0]);
        Production.Start(city, barracks, option: 2, amount: 5);
        Assert.Equal(10, quest.Counts[0]);
        city.Now += Undone.Day;
        Production.Start(city, barracks, option: 1, amount: 5);
        Assert.Equal(15, quest.Counts[0]);
    });

    [Fact]
    public Task A_building_that_is_sold_and_built_again_counts_once_and_a_street_never() => VisitAsync(turn =>
    {
        var city = turn.City;
        var (quest, sight) = (Begin<SeasonQuests.WeeklyQuests>(city, 37), Blueprints.Get(city.People, "Culture1"));
        var (x, y) = Grid.NearestRoom(city, new Building(0, sight.Id, 20, 20))!.Value;
        for (var time = 0; time < 3; time++)
        {
            var id = Construction.Place(city, sight.Id, x, y);
            Production.Complete(city, city.Get(id), city.Now);
            Construction.Sell(city, id);
        }

        foreach (var street in (string[])["Trail", "Cobbled", "Trail"])
            Construction.Pave(city, Blueprints.Get(city.People, street).Id, x, y);

        Assert.Equal(1, quest.Counts[0]);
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
