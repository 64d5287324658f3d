namespace Tessary.World.Tests.Features;

/// <summary>Two clients on one world, and a request of one that concerns both.</summary>
public sealed class NeighbourlyTests() : WorldTest(StartingWorld.AfterTutorial)
{
    private const string Trading = "RankingService.getPlayerRange";

    [Fact]
    public async Task A_trade_changes_both_cities_and_the_partner_hears_of_it_unasked()
    {
        var (buyer, seller) = (await NewPlayerAsync(), await NewPlayerAsync("elves"));
        var (before, sold) = (await buyer.StockAsync(), await seller.StockAsync());
        using var socket = await WireSocket.ConnectAsync(seller);

        var reply = await buyer.DoAsync(Trade(seller, 10));

        var news = seller.Decode(await socket.ReceiveBatchAsync());
        Assert.Equal((before["money"] - 10, before["supplies"] + 10), (reply.Stock()["money"], reply.Stock()["supplies"]));
        Assert.Equal((sold["money"] + 10, sold["supplies"] - 10), (news.Stock()["money"], news.Stock()["supplies"]));
        Assert.Equal(sold["money"] + 10, (await seller.StockAsync())["money"]);
        Assert.All([reply, news], told => Assert.Equal(2, EntriesIn(told)));
    }

    [Fact]
    public async Task A_refusal_changes_neither_city_nor_what_they_share()
    {
        var (buyer, seller) = (await NewPlayerAsync(), await NewPlayerAsync("elves"));
        var before = (await buyer.SnapshotAsync(), await seller.SnapshotAsync());

        RefusalIn(await buyer.SendAsync(Trade(seller, (await seller.StockAsync())["supplies"] + 1)));

        Assert.Equal(before, (await buyer.SnapshotAsync(), await seller.SnapshotAsync()));
        Assert.Equal(2, EntriesIn(await buyer.DoAsync(Trade(seller, 1))));
    }

    [Fact]
    public async Task A_repetition_books_once_for_both()
    {
        var (buyer, seller) = (await NewPlayerAsync(), await NewPlayerAsync("elves"));
        var (before, trade) = (await seller.StockAsync(), Trade(seller, 10));
        World.Faults.DropReply(Trading);
        await Assert.ThrowsAsync<HttpRequestException>(() => buyer.SendAsync(trade));

        var reply = await buyer.DoAsync(trade);

        Assert.Equal(2, EntriesIn(reply));
        Assert.Equal(before["money"] + 10, (await seller.StockAsync())["money"]);
    }

    [Fact]
    public async Task Being_looked_at_keeps_nothing_from_a_citys_owner()
    {
        var (visitor, owner) = (await NewPlayerAsync(), await NewPlayerAsync());
        var house =
            (await owner.AskAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11))).ResponseData[0];
        Pass(3600);

        await visitor.DoAsync(new RequestBattleServiceSurrender(owner.Guest.playerId));

        var news = await owner.DoAsync(new RequestCityResourcesServiceGetResources());
        Assert.IsType<ProducingVO>(news.Entity(house.id).state);
    }

    private static RequestRankingServiceGetPlayerRange Trade(WireClient partner, int amount) =>
        new(partner.Guest.playerId, amount);

    private static int EntriesIn(List<ServerResponse> told) =>
        told.One<ResponseRankingServiceGetGuildRange>().ResponseData.length;
}
