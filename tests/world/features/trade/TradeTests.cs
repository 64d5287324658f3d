using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class TradeTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Of_two_who_want_one_offer_one_gets_it_and_no_goods_are_lost()
    {
        var (seller, first, second) = (await NewPlayerAsync(), await NewPlayerAsync(), await NewPlayerAsync("elves"));
        var (gave, paid, missed) = (await seller.StockAsync(), await first.StockAsync(), await second.StockAsync());
        var offer = (await seller.AskAsync(Offer("marble", 100, "steel", 110))).ResponseData;

        var verdicts = await Task.WhenAll(
            first.AskAsync(new RequestTradeServiceAcceptPlayerTrade(offer.id)),
            second.AskAsync(new RequestTradeServiceAcceptPlayerTrade(offer.id)));

        Assert.Single(verdicts, verdict => verdict.ResponseData);
        Assert.Equal(gave["marble"] - 100, (await seller.StockAsync())["marble"]);
        Assert.Equal(gave["steel"] + 110, (await seller.StockAsync())["steel"]);
        Assert.Equal(
            paid["marble"] + missed["marble"] + 100,
            (await first.StockAsync())["marble"] + (await second.StockAsync())["marble"]);

        // Whoever has explored the land around the seller pays no fee.
        Assert.Contains(
            paid["steel"] + missed["steel"] - (await first.StockAsync())["steel"] - (await second.StockAsync())["steel"],
            (int[])[110, 132]);
    }

    [Fact]
    public async Task Whoever_joins_a_fellowship_finds_its_offers_at_the_trader()
    {
        var player = await NewPlayerAsync();
        await player.AskAsync(new RequestTradeServiceGetOtherPlayersTrades());
        var fellows = new HashSet<int>();
        World.Visit(player.Guest.playerId, turn =>
        {
            var fellowship = turn.Players.Fellowships.First(each => each.Members.Count > 4);
            fellows.UnionWith(fellowship.Members.Keys);
            Membership.Enter(turn, turn.Player, fellowship);
        });

        var offers = (await player.AskAsync(new RequestTradeServiceGetOtherPlayersTrades())).ResponseData;

        Assert.True(offers.Count(offer => fellows.Contains(offer.trader.player_id)) > 2);
    }

    [Fact]
    public async Task Neighbours_replace_expired_offers_and_everybody_hears_of_it()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync());
        await second.StartupAsync();
        var old = (await first.AskAsync(new RequestTradeServiceGetOtherPlayersTrades())).ResponseData.Max(offer => offer.id);
        Pass(2 * 86_400);
        using var socket = await WireSocket.ConnectAsync(second);

        var told = await first.DoAsync(new RequestCityMapServiceUpdate());
        told.AddRange(second.Decode(await socket.ReceiveBatchAsync()));

        var lists = told.OfType<ResponseTradeServiceGetOtherPlayersTrades>().Select(each => each.ResponseData).ToList();
        Assert.Equal(2, lists.Count);
        Assert.All(lists, offers => Assert.True(offers.Count(offer => offer.id > old) > 20));
        Assert.All(lists, offers => Assert.DoesNotContain(offers, offer => offer.id <= old));
    }

    [Fact]
    public async Task A_refusal_lists_no_offers_that_do_not_exist()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        var newest = (await player.AskAsync(new RequestTradeServiceGetOtherPlayersTrades())).ResponseData.Max(offer => offer.id);
        Pass(43_200);

        var refused = await player.SendAsync(new RequestTradeServiceCreateTrade(new CityGoodVO(), new CityGoodVO()));

        RefusalIn(refused);
        var listed = refused.One<ResponseTradeServiceGetOtherPlayersTrades>().ResponseData;
        Assert.NotEmpty(listed);
        Assert.All(listed, offer => Assert.InRange(offer.id, 1, newest));
    }

    [Fact]
    public async Task Neighbours_trade_with_an_idle_merchant_and_a_player_who_was_away_hears_of_it_once()
    {
        var player = await NewPlayerAsync();
        await player.DoAsync(new RequestMerchantServiceHireMerchant(1));

        Pass(5 * 86_400);

        var notices = (await player.AskAsync(new RequestNotificationServiceGetAllNotifications())).ResponseData;
        Assert.Single(notices.OfType<TradedWithMerchantNotificationVO>(), notice => notice.other_player is not null);
    }

    [Fact]
    public async Task A_merchant_costs_what_the_player_sees_while_an_upgrade_of_the_main_hall_ends()
    {
        var player = await NewPlayerAsync();
        var (level, before) = (0, await player.StockAsync());
        World.Visit(player.Guest.playerId, turn =>
        {
            var hall = turn.City.Find(Role.TownHall)!;
            level = hall.Blueprint.Level;
            turn.City.Put(hall with
            {
                BlueprintId = hall.Blueprint.Next!.Id,
                Activity = Activity.UnderConstruction,
                Due = turn.Now + 60,
            });
        });
        await player.StockAsync();
        Pass(60);

        await player.DoAsync(new RequestMerchantServiceHireMerchant(1));
        await player.DoAsync(new RequestMerchantServiceHireMerchant(2));

        var after = await player.StockAsync();
        Assert.Equal(
            (PriceOf(1, level, "marble"), PriceOf(2, level + 1, "planks")),
            (before["marble"] - after["marble"], before["planks"] - after["planks"]));

        static int PriceOf(int merchant, int level, string good) => MerchantService.Terms().First(each => each.id == merchant)
            .metadata.First(terms => terms.mainHallLevel == level).hiringCosts.resources[good];
    }

    [Fact]
    public async Task A_fair_offer_is_taken_in_time_and_one_with_a_profit_can_be_taken_back()
    {
        var player = await NewPlayerAsync();
        var before = await player.StockAsync();
        await player.AskAsync(Offer("marble", 100, "steel", 100));
        var greedy = (await player.AskAsync(Offer("marble", 100, "planks", 101))).ResponseData;

        Pass(4 * 3600);

        var stock = await player.StockAsync();
        Assert.Equal((before["steel"] + 100, before["marble"] - 200), (stock["steel"], stock["marble"]));
        Assert.True((await player.AskAsync(new RequestTradeServiceCancelTrade(greedy.id))).ResponseData);
        Assert.False((await player.AskAsync(new RequestTradeServiceCancelTrade(greedy.id))).ResponseData);
        Assert.Equal(before["marble"] - 100, (await player.StockAsync())["marble"]);
    }

    [Fact]
    public async Task A_trade_that_ends_while_others_look_is_paid_once()
    {
        var (seller, visitor) = (await NewPlayerAsync(), await NewPlayerAsync());
        var before = await seller.StockAsync();
        await seller.AskAsync(Offer("marble", 100, "steel", 100));
        Pass(4 * 3600);

        for (var look = 0; look < 2; look++)
            await visitor.AskAsync(new RequestRankingServiceGetRankingOverview(seller.Guest.playerId));

        var stock = await seller.StockAsync();
        Assert.Equal((before["marble"] - 100, before["steel"] + 100), (stock["marble"], stock["steel"]));
    }

    [Fact]
    public async Task A_small_fair_offer_is_taken_within_minutes()
    {
        var player = await NewPlayerAsync();
        var before = (await player.StockAsync())["steel"];
        await player.AskAsync(Offer("marble", 10, "steel", 10));

        Pass(600);

        Assert.Equal(before + 10, (await player.StockAsync())["steel"]);
    }

    [Fact]
    public async Task What_nobody_wanted_in_two_days_comes_back_and_can_no_longer_be_bought()
    {
        var (seller, buyer) = (await NewPlayerAsync(), await NewPlayerAsync());
        var before = (await seller.StockAsync())["marble"];
        var offer = (await seller.AskAsync(Offer("marble", 100, "planks", 300))).ResponseData;

        Pass(48 * 3600);

        Assert.False((await buyer.AskAsync(new RequestTradeServiceAcceptPlayerTrade(offer.id))).ResponseData);
        Assert.Equal(before, (await seller.StockAsync())["marble"]);
        Assert.Empty((await seller.AskAsync(new RequestTradeServiceGetOwnPlayerTrades())).ResponseData);
    }

    [Theory]
    [InlineData("marble", -5, "steel", 5)]
    [InlineData("marble", 5, "marble", 5)]
    [InlineData("marble", 10, "steel", 100)]
    [InlineData("premium", 10, "steel", 10)]
    [InlineData("marble", 2_000_000_000, "steel", 2_000_000_000)]
    public async Task The_trader_refuses_what_is_no_trade(string gives, int amount, string wants, int price)
    {
        var player = await NewPlayerAsync();
        var before = await player.SnapshotAsync();

        RefusalIn(await player.SendAsync(Offer(gives, amount, wants, price)));

        Assert.Equal(before, await player.SnapshotAsync());
    }

    private static RequestTradeServiceCreateTrade Offer(string gives, int amount, string wants, int price) =>
        new(new CityGoodVO { good_id = gives, value = amount }, new CityGoodVO { good_id = wants, value = price });
}
