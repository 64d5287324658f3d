using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>Tests how the city of a player goes on while the player is away.</summary>
public sealed class SettlingTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Hour = 3600, Day = 24 * Hour;

    /// <summary>Properties of the city that depend on chance, or that count what was replaced meanwhile.</summary>
    private static readonly string[] Different =
        ["Draws", "Quests", "QuestsBegun", "LastNotice", "Workbench.Offer", "SeasonPlay.Queue"];

    [Theory]
    [InlineData(2, 24, true)]
    [InlineData(45, 15, false)]
    public async Task A_city_becomes_the_same_whether_others_look_at_it_meanwhile_or_not(int days, int looks, bool drinks)
    {
        var alone = await LeaveAsync(days, looks: 1, drinks);
        var visited = await LeaveAsync(days, looks, drinks);

        Assert.Equal(alone, visited);
    }

    [Fact]
    public async Task A_look_at_a_city_is_saved_only_if_something_was_due()
    {
        var (player, visitor) = (await NewPlayerAsync(), await NewPlayerAsync());
        await player.StartupAsync();
        Pass(Day);

        Assert.True(Look());
        Pass(10);
        Assert.False(Look());

        bool Look()
        {
            Turn looked = null!;
            World.Visit(visitor.Guest.playerId, turn =>
            {
                looked = turn.For(player.Guest.playerId);
                _ = looked.City;
            });
            return looked.State is not null;
        }
    }

    /// <summary>Returns what a player finds in the city and in its fellowship after a while, one entry to a line.</summary>
    /// <param name="drinks">Whether the player leaves while a new potion waits to replace one with the same effect.</param>
    private static async Task<List<string>> LeaveAsync(int days, int looks, bool drinks)
    {
        var clock = new FakeTimeProvider();
        await using var world = await LocalWorld.StartAsync(new()
        {
            Clock = clock,
            Seed = 7,
            StartingWorld = StartingWorld.Advanced,
            PauseBetweenEvents = TimeSpan.Zero,
            IntroductionsADay = int.MaxValue,
        });
        using var player = new WireClient(world.MarketAddress("en"));
        using var visitor = new WireClient(world.MarketAddress("en"));
        await player.RegisterAsync();
        await visitor.RegisterAsync();
        await visitor.StartupAsync();
        await player.StartupAsync();
        await player.DoAsync(new RequestMerchantServiceHireMerchant(1));
        world.Visit(player.Guest.playerId, Prepare);
        if (drinks)
            world.Visit(player.Guest.playerId, turn => turn.City.Kettle.Goblet = new Goblet
            {
                Potion = new Potion(2, "tide", 0.08, 30 * Hour, false, 0),
                Rival = turn.City.Kettle.Potions[0],
            });

        for (var look = 0; look < looks; look++)
        {
            clock.Advance(TimeSpan.FromDays(days) / looks);
            world.Visit(visitor.Guest.playerId, turn => _ = turn.For(player.Guest.playerId).City);
        }

        JsonObject state = [];
        world.Visit(player.Guest.playerId, turn =>
        {
            var city = turn.City;
            city.PrizesOwed.Sort((left, right) => left.Prize.CompareTo(right.Prize));

            // A notice has the time at which somebody looked at the city.
            city.Notices = [.. city.Notices.OrderBy(notice => notice.Type).ThenBy(notice => notice.Player)];
            foreach (var notice in city.Notices)
            {
                notice.Id = 0;
                notice.Happened = 0;
            }

            city.Merchants.ForEach(merchant => merchant.LastNotice = 0);
            state = JsonNode.Parse(city.Write())!.AsObject();
            foreach (var path in Different)
            {
                var names = path.Split('.');
                var owner = names[..^1].Aggregate((JsonNode)state, (node, name) => node[name]!).AsObject();
                Assert.True(owner.Remove(names[^1]), path);
            }

            state["Fellowship"] = JsonSerializer.SerializeToNode(turn.Players.FindFellowship(7));
        });
        return [.. state.Select(each => $"{each.Key}: {each.Value?.ToJsonString()}")];
    }

    /// <summary>Begins all that goes on without the player.</summary>
    private static void Prepare(Turn turn)
    {
        var city = turn.City;
        var fellowship = turn.Players.FindFellowship(7)!;
        Membership.Enter(turn, turn.Player, fellowship);
        fellowship.Perks[Perk.Knowledge.Id] = 1;
        city.Climb!.Won = 8;
        city.Climb.Orbs = 10;

        city.Stock.Add(Resources.Knowledge, -city.Stock[Resources.Knowledge]);
        city.KnowledgeDue = turn.Now + Hour;
        city.Enchantments.Add(new Enchantment(Spells.Knowledge, 0, turn.Now + 3 * Hour));
        city.Kettle.Potions.Add(new Potion(1, "tide", 0.05, 30 * Hour, false, turn.Now + 30 * Hour));
        city.Workbench.RefreshDue = turn.Now + 5 * Hour;

        var college = city.Buildings.Find(each => each.Blueprint.Design.Key == "College")!;
        city.Buildings.Remove(college);
        var well = city.Add(Blueprints.Get(city.People, ExpiringFeature.Well), college.X, college.Y);
        city.Put(well with { Activity = Activity.UnderConstruction, Due = turn.Now + Hour });
        var wonder = city.Buildings.First(each => each.Blueprint is { Role: Role.Wonder, Next.Level: 1 or 2 or 4 or 5 });
        var next = wonder.Blueprint.Next!.Id;
        city.Put(wonder with { BlueprintId = next, Activity = Activity.UnderConstruction, Due = turn.Now + Hour });

        foreach (var price in (int[])[100, 300])
            TradeService.CreateTrade(turn, new(
                new CityGoodVO { good_id = "marble", value = 100 }, new CityGoodVO { good_id = "planks", value = price }));
    }
}
