/*
 * Plays ways in which work, prizes or prices can end or change and compares what the player is
 * owed with what arrives. The cases in Endings run one by one inside a turn of a new player whose
 * money and supplies were first filled to the cap, so a payment that respects the cap shows up as
 * a loss. Helpers below put buildings into the state a case needs and measure the change of money.
 * The other tests cover changed prices of upgrades, technologies and sales, and what is still open
 * when an event and the spire end.
 */
using Tessary.World.Features;
using Tessary.World.Game;

namespace Tessary.World.Tests.Features;

/// <summary>
/// Whatever ends, cancels or replaces something leaves the player with all that was there, even with full stores.
/// </summary>
public sealed class NothingIsLostTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Day = 86_400;

    /// <summary>Each says what the player should have got of it, and what arrived.</summary>
    private static readonly (string Case, Func<Turn, (int Owed, int Got)> Play)[] Endings =
    [
        ("a site from the inventory is called off", turn =>
        {
            var (x, y) = MakeRoom(turn.City);
            var stored = turn.City.Inventory.Find(item => item.SubType.Contains("Workshop"))!;
            var site = InventoryService.PlaceBuilding(turn, new(stored.Id, x, y));
            var money = turn.City.Stock[Resources.Money];
            // A site is no upgrade, so this has to leave everything as it is. If it paid something
            // back, the sale in the next step would bring the sum above what is owed.
            TryToCancelUpgrade(turn, site.id);
            Construction.Sell(turn.City, site.id);
            // Money gained is added to the count of items, so getting the item back and coins on
            // top of it would be too much.
            return (stored.Amount, Inventory.Count(turn.City, stored.SubType) + turn.City.Stock[Resources.Money] - money);
        }),
        ("a site that was paid for is called off", turn =>
        {
            var (x, y) = MakeRoom(turn.City);
            // Placing and selling both happen inside the measured action, so the price goes out
            // and comes back, and the balance owed is 0.
            return Money(
                turn, 0, () => Construction.Sell(turn.City, Construction.Place(turn.City, IdOf(turn, "Workshop"), x, y)));
        }),
        ("an upgrade is called off after the store has filled up", turn =>
        {
            var home = Find(turn, Role.Residence);
            // The upgrade has to be affordable first. Fill then sets the stock to exactly the cap,
            // so the refund only arrives if it may go beyond it.
            turn.City.Stock.Add(Resources.Money, 10_000_000);
            Construction.Upgrade(turn.City, home.Id);
            Fill(turn.City);
            return Money(turn, home.Blueprint.Next!.Costs[Resources.Money], () => Construction.CancelUpgrade(turn.City, home.Id));
        }),
        ("an order is called off after the store has filled up", turn =>
        {
            // The manufactory is set to idle first, so that the order started next is the one at
            // place 0 that gets cancelled.
            var making = turn.City.Put(Find(turn, Role.Manufactory) with { Activity = Activity.Idle, Due = 0, Option = 0 });
            Production.Start(turn.City, making.Id, 1, 1);
            Fill(turn.City);
            return Money(turn, making.ProductOf(1)!.Costs[Resources.Money], () => Production.Cancel(turn.City, making.Id, 0));
        }),
        ("a recipe is finished for diamonds or called off in its last second", turn =>
        {
            var (city, recipe) = (turn.City, Recipe.All[0]);
            // Diamonds and fragments are counted together and read anew at each call. After
            // starting, hurrying and cancelling, the sum must be what it was before, whichever of
            // the two the steps have moved.
            int Owned() => city.Stock[Resources.Premium] + city.Stock[Resources.Fragments];
            var before = Owned();
            city.Workbench.Offer = [recipe.Id];
            Crafting.Start(city, recipe.Id, withDiamonds: false);
            // One second is left, so the recipe is still running when Hurry is called.
            city.Workbench.ActiveDue = city.Now + 1;
            Crafting.Hurry(city);
            Crafting.Cancel(city);
            return (before, Owned());
        }),
        ("a ready building is upgraded", turn =>
        {
            var home = MakeReady(turn, Find(turn, Role.Residence));
            return Money(
                turn, YieldOf(turn, home) - home.Blueprint.Next!.Costs[Resources.Money],
                () => Construction.Upgrade(turn.City, home.Id));
        }),
        ("a trader is upgraded before the player can collect the seeds", turn =>
        {
            var trader = MakeReady(turn, Find(turn, Role.Trader));
            // Three quarters of the time are still to go, so a quarter of the product has been
            // earned. Of 3600 seconds, 2700 would be left and 900 worked, which is why a quarter
            // of the amount is owed below.
            turn.City.Put(trader with { Due = turn.Now + trader.Product!.Seconds * 3 / 4 });
            foreach (var (id, amount) in trader.Blueprint.Next!.Costs)
                turn.City.Stock.Add(id, amount);
            // Taken only after the costs were added, so that they don't count as seeds that
            // arrived.
            var before = turn.City.Stock["seeds"];
            Construction.Upgrade(turn.City, trader.Id);
            return (trader.Product.Amount / 4, turn.City.Stock["seeds"] - before);
        }),
        ("a ready building is sold", turn =>
        {
            // The test has filled the store, so this makes room below the cap before the yield and
            // the resale price come in together.
            turn.City.Stock.Add(Resources.Money, -1_000_000);
            var home = MakeReady(turn, Find(turn, Role.Residence));
            return Money(
                turn, YieldOf(turn, home) + home.Blueprint.Resale[Resources.Money], () => Construction.Sell(turn.City, home.Id));
        }),
        ("a ready building of a set is moved", turn =>
        {
            var (x, y) = MakeRoom(turn.City);
            var fountain = MakeReady(turn, turn.City.Add(Blueprints.Get(turn.City.People, "LaughingFountain"), x, y));
            // The target is the place where the fountain already stands. Even so, the move has to
            // pay out the waiting yield.
            return Money(turn, YieldOf(turn, fountain), () => Construction.Move(turn.City, fountain.Id, x, y));
        }),
        ("a ready building grows", turn =>
        {
            var (x, y) = MakeRoom(turn.City);
            var house = MakeReady(turn, turn.City.Add(Blueprints.Get(turn.City.People, "FamilyHouse", 5), x, y));
            // The item is looked up by what the design of the house asks for, so the starting
            // inventory must hold one of that kind.
            var item = turn.City.Inventory.Find(item => item.SubType == house.Blueprint.Design.EvolveItem)!;
            return Money(turn, YieldOf(turn, house), () =>
                InventoryService.UseItemOn(turn, new(item.Id, new BuildingTargetVO { entityId = house.Id })));
        }),
        ("a ready building is switched", turn =>
        {
            var college = MakeReady(turn, turn.City.Buildings.Find(each => each.Blueprint.Design.Choices.Length > 1)!);
            // The resource is noted before the switch, because the yield that waits belongs to
            // option 1 while option 2 is started next.
            var (good, before) = (college.Product!.Resource, turn.City.Stock[college.Product.Resource]);
            Production.Start(turn.City, college.Id, 2, 1);
            return (YieldOf(turn, college), turn.City.Stock[good] - before);
        }),
        ("the power of a ready wishing well ends", turn =>
        {
            var (x, y) = MakeRoom(turn.City);
            var well = MakeReady(turn, turn.City.Add(Blueprints.Get(turn.City.People, ExpiringFeature.Well), x, y));
            // The end is set to this very moment, so CatchUp has to treat a power that ends now as
            // ended.
            turn.City.PowerEnds[well.Id] = turn.Now;
            // The wish is read while the well still has its power, as it is needed to tell what
            // should arrive after CatchUp.
            var (wish, before) = (Wishes.Of(well), turn.City.Stock[Wishes.Of(well).Id]);
            Expiry.CatchUp(turn.City);
            return (wish.Amount, turn.City.Stock[wish.Id] - before);
        }),
        ("an upgrade of a wonder is called off", turn =>
        {
            var city = turn.City;
            // The wonder needs a next level and a phase that doesn't wait for runes, otherwise the
            // upgrade below couldn't begin.
            var wonder = city.Buildings.First(each => each is { Blueprint: { Role: Role.Wonder, Next: not null } }
                && !city.WonderPhases[each.Blueprint.Design.Key].NeedsRunes);
            // Looks the phase up anew each time, so the comparison also holds if the entry is
            // replaced during the upgrade.
            int Invested() => city.WonderPhases[wonder.Blueprint.Design.Key].Invested;
            city.WonderPhases[wonder.Blueprint.Design.Key].Given[turn.PlayerId] = 10_000;
            var invested = Invested();
            foreach (var (id, amount) in wonder.Blueprint.Next!.Costs)
                city.Stock.Add(id, amount);
            Construction.Upgrade(city, wonder.Id);
            // Align runs after the upgrade and again after calling it off, so the investment has
            // to survive both changes of the phase.
            Wonders.Align(city);
            Construction.CancelUpgrade(city, wonder.Id);
            Wonders.Align(city);
            return (invested, Invested());
        }),
    ];

    [Fact]
    public async Task Who_ends_the_work_of_a_building_loses_nothing_of_it()
    {
        List<string> wrong = [];
        foreach (var (name, play) in Endings)
        {
            // A new player for each case keeps one ending from changing the city of the next.
            // Failures are gathered, so that one doesn't hide the others.
            var player = await NewPlayerAsync();
            World.Visit(player.Guest.playerId, turn =>
            {
                Fill(turn.City);
                var (owed, got) = play(turn);
                // A case that owes nothing would pass without proving anything, so 0 counts as
                // wrong too. Only names with "called off" may owe 0, such as the site whose price
                // and refund cancel out. Renaming a case can therefore change its result.
                if (owed != got || owed == 0 && !name.Contains("called off"))
                    wrong.Add($"{name}: {owed} owed, {got} arrived");
            });
        }

        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    [Theory]
    [InlineData("Residential", 14, "110 elixir, 87000 money, 4300 supplies")]
    [InlineData("College", 3, "2300000 money, 250000 supplies")]
    public async Task Calling_off_an_upgrade_pays_back_its_price_even_if_that_has_changed_since(
        string key, int level, string former)
    {
        var player = await NewPlayerAsync();
        World.Visit(player.Guest.playerId, turn =>
        {
            var site = turn.City.Buildings.First(each => each.Blueprint.Design.Key == key);
            // The site is put together by hand and says nothing here of what was paid. The refund
            // then has to come from the former price of that level.
            site = site with
            {
                BlueprintId = Blueprints.Get(turn.City.People, key, level).Id,
                Activity = Activity.UnderConstruction,
            };

            Assert.Equal(former, PaidBack(site));
            // Once the building knows what was paid, exactly that comes back and nothing of the
            // former price.
            Assert.Equal("7 mana", PaidBack(site with { Paid = new() { [Resources.Mana] = 7 } }));

            string PaidBack(Building upgraded)
            {
                turn.City.Put(upgraded);
                // This has to be a copy, because the stock changes when the upgrade is called off.
                var before = new Dictionary<string, int>(turn.City.Stock.Amounts);
                Construction.CancelUpgrade(turn.City, upgraded.Id);
                // Only resources whose amount changed are listed, in ordinal order of their names,
                // so the text can be compared with the one given in the test data.
                return string.Join(", ", turn.City.Stock.Amounts.OrderBy(each => each.Key, StringComparer.Ordinal)
                    .Where(each => each.Value != before.GetValueOrDefault(each.Key))
                    .Select(each => $"{each.Value - before.GetValueOrDefault(each.Key)} {each.Key}"));
            }
        });
    }

    /// <summary>
    /// The first two rows belong together: the technology now asks for 9 points. With 13 invested,
    /// none are lacking and 4 come back; with 4 invested, 5 are lacking and none come back.
    /// </summary>
    [Theory]
    [InlineData("academy_s", 13, 0, 4, 25_289)]
    [InlineData("academy_s", 4, 5, 0, 25_289)]
    [InlineData("ascended_3", 45, 0, 0, 241_832)]
    [InlineData("ascended_3", 41, 4, 0, 241_832)]
    [InlineData("workshop_s", 1, 1, 0, 0)]
    public async Task A_technology_begun_at_another_price_asks_for_no_more_than_before(
        string key, int invested, int lacking, int returned, int formerPrice)
    {
        var player = await NewPlayerAsync();
        var technology = Technologies.All.First(each => each.Key == key);
        var (points, money) = (0, 0);
        World.Visit(player.Guest.playerId, turn =>
        {
            // Marks the city as one that still has the earlier prices. The change is not made
            // inside this turn, so the results are checked in a second visit.
            turn.City.HasSharedPrices = false;
            turn.City.Researched.Remove(key);
            turn.City.Invested = new() { [key] = invested };
            (points, money) = (turn.City.Stock[Resources.Knowledge], turn.City.Stock[Resources.Money]);
        });

        World.Visit(player.Guest.playerId, turn =>
        {
            Assert.Equal(lacking, technology.Knowledge - turn.City.Invested[key]);
            Assert.Equal(returned, turn.City.Stock[Resources.Knowledge] - points);
            // What the technology still costs the player is its present price less the money
            // handed back in the meantime.
            var price = technology.Costs.GetValueOrDefault(Resources.Money) - (turn.City.Stock[Resources.Money] - money);
            // The lower bound is 1 where there was a price, so that the technology doesn't become
            // free. For a former price of 0 both bounds are 0.
            Assert.InRange(price, Math.Min(1, formerPrice), formerPrice);
        });
    }

    [Theory]
    [InlineData("Residential", 13, 18_250, 900)]
    [InlineData("Terrace", 1, 75_000, 10_000)]
    public void A_building_is_sold_for_as_much_as_before_its_price_changed(string key, int level, int money, int supplies) =>
        Assert.Equal(
            new() { [Resources.Money] = money, [Resources.Supplies] = supplies },
            Blueprints.Get(People.Humans, key, level).Resale);

    [Fact]
    public async Task What_was_earned_in_an_event_or_the_spire_outlasts_their_end()
    {
        var player = await NewPlayerAsync();
        var events = (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>();
        foreach (var begun in events.Where(each => each.state is "new"))
            await player.DoAsync(new RequestSeasonalEventsServiceConfirmEventStarted(begun.eventId));
        // The answer is not needed, but asking for it gives the city the climb that is filled
        // below.
        await player.AskAsync(new RequestSpireServiceGetData());
        var money = 0;
        World.Visit(player.Guest.playerId, turn =>
        {
            money = turn.City.Stock[Resources.Money];
            (turn.City.EventProgress.Finished, turn.City.EventProgress.Collected) = (10, 1);
            // The count of 777 is what the event line has gathered. It has to turn up as 777 money
            // at the end.
            turn.City.Quests.Single(quest => quest.Kind is EventLine).Counts = [777];
            turn.City.Climb!.Chests.AddRange(Enumerable.Range(1, 40).Select(place => new SpireChest(place, "rare")));
            turn.City.Climb.State = SpireClimb.Rewarding;
        });

        // Eight days take the player past the end of both. The start of the game that follows
        // settles what is open.
        Pass(8 * Day);
        await player.StartupAsync();

        World.Visit(player.Guest.playerId, turn =>
        {
            // The rewards wait as one single prize for the end of the event, while the gathered
            // money is already in the stock.
            var owed = Assert.Single(turn.City.PrizesOwed, each => each.Prize == Prize.EventEnd).Rewards;
            Assert.Contains(Reward.Kit("tome_trade"), owed);
            Assert.Contains(owed, reward => reward.Id == Resources.Premium && reward.Amount >= 50);
            Assert.Contains(owed, reward => reward.Id == SpireRewards.Joker);
            Assert.Equal(777, turn.City.Stock[Resources.Money] - money);
        });
    }

    /// <summary>
    /// The caller reckons what is owed before play runs, since arguments are evaluated first.
    /// Yields and costs are thus those from before the change.
    /// </summary>
    private static (int Owed, int Got) Money(Turn turn, int owed, Action play)
    {
        var before = turn.City.Stock[Resources.Money];
        play();
        return (owed, turn.City.Stock[Resources.Money] - before);
    }

    private static void Fill(City city)
    {
        // The difference may be negative: with a cap of 1000 and a stock of 1200, 200 are taken
        // away. The stock ends at the cap either way.
        foreach (var id in (string[])[Resources.Money, Resources.Supplies])
            city.Stock.Add(id, Treasury.CapsOf(city)[id] - city.Stock[id]);
    }

    private static void TryToCancelUpgrade(Turn turn, int site)
    {
        // A refusal is expected but not demanded. Any other exception still fails the test.
        try
        {
            Construction.CancelUpgrade(turn.City, site);
        }
        catch (RefusalException)
        {
            // As it should be: it is no upgrade.
        }
    }

    private static string IdOf(Turn turn, string key) => Blueprints.Get(turn.City.People, key).Id;

    /// <summary>One that can be upgraded.</summary>
    private static Building Find(Turn turn, Role role)
    {
        var found = turn.City.Buildings.First(each => each.Blueprint.Role == role
            && each is { IsConnected: true, Blueprint.Next: not null, Activity: not Activity.UnderConstruction });
        // The next level may need a technology, so it is marked as researched. Otherwise the
        // upgrade could be refused for a reason the case isn't about.
        if (Technologies.Unlocking(found.Blueprint.Next!) is { } technology)
            turn.City.Researched.Add(technology.Key);
        return found;
    }

    /// <summary>
    /// Work that is due now counts as ready. Callers must go on with the building returned, as the
    /// one passed in lacks the new state.
    /// </summary>
    private static Building MakeReady(Turn turn, Building building) =>
        turn.City.Put(building with { Activity = Activity.Producing, Option = 1, Due = turn.Now });

    /// <summary>
    /// What is owed includes the boosts of the city, as the plain amount of the product would be
    /// too low wherever one applies.
    /// </summary>
    private static int YieldOf(Turn turn, Building building) =>
        Boosts.Apply(turn.City, building, building.Product!.Resource, building.Product.Amount);

    /// <summary>Where the college stood there are four by four fields.</summary>
    private static (int X, int Y) MakeRoom(City city)
    {
        // Works once per city, since the college is gone afterwards and a second call would find
        // none.
        var college = city.Buildings.Find(each => each.Blueprint.Design.Key == "College")!;
        city.Buildings.Remove(college);
        return (college.X, college.Y);
    }
}
