using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class HelpTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Help_pays_the_helper_serves_the_helped_and_is_due_again_a_day_later()
    {
        var (helper, helped) = (await ArrivedAsync(), await ArrivedAsync());
        var id = helped.Guest.playerId;
        var offer = (await helper.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(id))).ResponseData;
        Assert.Equal(["culture", "main_building", "worker_hut"], offer.buildings.Select(building => building.type).Order());
        using var news = await WireSocket.ConnectAsync(helped);
        var culture = offer.buildings.Find(building => building.type == "culture")!;
        var help = new RequestNeighbourlyHelpServicePerformHelp("time_limited_help", culture.entityId, id);
        var before = await helper.StockAsync();

        var reply = await helper.DoAsync(help);

        Assert.Equal(before["money"] + offer.rewards.resources["money"], reply.Stock()["money"]);
        var told = helped.Decode(await news.ReceiveBatchAsync());
        Assert.Contains(
            told.One<ResponseEffectsServiceUpdate>().ResponseData,
            effect => effect.confId == Helping.CultureEffect && effect.ownerId == $"{culture.entityId}");
        var bonus = (await helper.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(id))).ResponseData;
        Assert.Empty(bonus.buildings);
        Assert.Equal(23 * 3600, bonus.player.next_interaction_in);
        RefusalIn(await helper.SendAsync(
            new RequestNeighbourlyHelpServicePerformHelp("unlimited_help", offer.buildings[0].entityId, id)));
        RefusalIn(await helper.SendAsync(
            new RequestNeighbourlyHelpServicePerformHelp("unlimited_help", 1, helper.Guest.playerId)));
        Assert.Equal(
            2 * offer.rewards.resources["money"],
            (await helped.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(helper.Guest.playerId)))
                .ResponseData.rewards.resources["money"]);

        Pass(23 * 3600);
        Assert.NotEmpty(
            (await helper.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(id))).ResponseData.buildings);
    }

    [Fact]
    public async Task Points_given_to_a_wonder_one_by_one_are_told_as_one_gift()
    {
        var (helper, helped) = (await ArrivedAsync(), await ArrivedAsync());
        var wonder = "";
        World.Visit(
            helped.Guest.playerId, turn =>
                wonder = turn.City.Buildings.Find(each => each.Blueprint.Design.Key == "Wonder2")!.Blueprint.Design.BaseName);
        for (var i = 0; i < 3; i++)
            await helper.DoAsync(new RequestAncientWonderServiceInvestKnowledgePoints(helped.Guest.playerId, wonder, 1));

        var told = (await helped.AskAsync(new RequestNotificationServiceGetAllNotifications())).ResponseData;
        Assert.Equal(
            3, Assert.Single(told.OfType<AncientWonderResearchContributedNotificationVO>(),
                each => each.other_player.player_id == helper.Guest.playerId).knowledgePoints);
    }

    [Fact]
    public async Task Coins_left_in_the_main_hall_are_collected_once_and_the_first_helped_gives_a_chest()
    {
        var (helper, helped) = (await ArrivedAsync(), await ArrivedAsync());
        var id = helped.Guest.playerId;
        var hall = (await helper.AskAsync(new RequestOtherPlayerServiceGetNeighbourlyHelpBuildings(id))).ResponseData
            .buildings.Find(building => building.type == "main_building")!.entityId;
        World.Visit(id, turn => turn.City.Stock.Add(Resources.Money, -turn.City.Stock[Resources.Money]));
        RefusalIn(await helped.SendAsync(new RequestNeighbourlyHelpServicePickup([hall])));
        RefusalIn(await helper.SendAsync(new RequestTreasureServiceOpenTreasure("neighbourly_help")));

        var thanks = await helper.DoAsync(new RequestNeighbourlyHelpServicePerformHelp("unlimited_help", hall, id));

        Assert.Equal("neighbourly_help", Assert.Single(thanks.One<ResponseTreasureServiceSpawnTreasure>().ResponseData).type);
        Assert.Single((await helper.AskAsync(new RequestTreasureServiceOpenTreasure("neighbourly_help"))).ResponseData);
        RefusalIn(await helper.SendAsync(new RequestTreasureServiceOpenTreasure("neighbourly_help")));
        var notice = (await helped.AskAsync(new RequestNotificationServiceGetAllNotifications()))
            .ResponseData.MaxBy(each => each.id)!;
        Assert.Equal(helper.Guest.playerId, notice.other_player.player_id);
        Assert.IsType<NeighborlyHelpBackVO>(notice.visit_state);
        var reply = await helped.DoAsync(new RequestNeighbourlyHelpServicePickup([hall]));
        Assert.InRange(reply.Stock()["money"], 40, int.MaxValue);
        RefusalIn(await helped.SendAsync(new RequestNeighbourlyHelpServicePickup([hall])));
    }

    private async Task<WireClient> ArrivedAsync()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        return player;
    }
}
