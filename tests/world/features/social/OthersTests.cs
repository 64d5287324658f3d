using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

/// <summary>What one person does, and another has on the screen.</summary>
public sealed class OthersTests() : WorldTest(StartingWorld.Advanced)
{
    [Fact]
    public async Task Offers_letters_invitations_and_notices_arrive_unasked()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync());
        await first.StartupAsync();
        await second.StartupAsync();
        var name = "";
        World.Visit(second.Guest.playerId, turn => name = turn.Player.Name);
        using var socket = await WireSocket.ConnectAsync(second);

        var offer = (await first.AskAsync(new RequestTradeServiceCreateTrade(Good("marble"), Good("steel")))).ResponseData.id;
        Assert.Contains((await Heard<ResponseTradeServiceGetOtherPlayersTrades>()).ResponseData, each => each.id == offer);
        await first.DoAsync(new RequestTradeServiceCancelTrade(offer));
        Assert.DoesNotContain((await Heard<ResponseTradeServiceGetOtherPlayersTrades>()).ResponseData, each => each.id == offer);

        offer = (await second.AskAsync(new RequestTradeServiceCreateTrade(Good("marble"), Good("steel")))).ResponseData.id;
        await first.DoAsync(new RequestTradeServiceAcceptPlayerTrade(offer));
        Assert.Contains(
            (await Heard<ResponseNotificationServiceGetAllNotifications>()).ResponseData,
            each => each.type == Notice.TradeAccepted && each.other_player.player_id == first.Guest.playerId);

        var letter = (await first.AskAsync(new RequestMessageServiceSendMessage(name, "At noon?", "Tea"))).ResponseData.id;
        Assert.Equal(
            ["Tea"], (await Heard<ResponseMessageServiceFetchMessages>()).ResponseData.messages.Select(each => each.subject));
        await first.DoAsync(new RequestMessageServiceReplyMessage(letter, "Or at one?"));
        Assert.Equal(2, Assert.Single((await Heard<ResponseMessageServiceFetchMessages>()).ResponseData.messages).posts.Count);

        await first.DoAsync(new RequestMobileServiceRenameGuest("Maren"));
        var letters = (await Heard<ResponseMessageServiceFetchMessages>()).ResponseData.messages;
        Assert.Equal("Maren", letters.Single(each => each.id == letter).posts[0].author.name);

        await first.DoAsync(new RequestGuildServiceCreateGuild(
            "The Open Windows", "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, "closed"));
        var invitation = (await first.AskAsync(new RequestGuildServiceInvitePlayer(second.Guest.playerId))).ResponseData.id;
        Assert.Contains((await Heard<ResponseGuildServiceGetMembershipRequests>()).ResponseData, each => each.id == invitation);
        await first.DoAsync(new RequestGuildServiceDisinvitePlayer(invitation));
        Assert.DoesNotContain(
            (await Heard<ResponseGuildServiceGetMembershipRequests>()).ResponseData, each => each.id == invitation);

        // Without having explored the land around the seller, only fellows trade without a fee.
        World.Visit(second.Guest.playerId, turn => turn.City.Provinces.Clear());
        offer = (await first.AskAsync(new RequestTradeServiceCreateTrade(Good("marble"), Good("steel")))).ResponseData.id;
        Assert.True(await CostsFee());
        World.Visit(first.Guest.playerId, turn => Membership.Enter(
            turn, turn.For(second.Guest.playerId).Player, turn.Players.FindFellowship(turn.Player.Fellowship)!));
        Assert.False(await CostsFee());
        await first.DoAsync(new RequestGuildServiceKickMember(second.Guest.playerId));
        Assert.True(await CostsFee());

        async Task<bool> CostsFee() =>
            (await Heard<ResponseTradeServiceGetOtherPlayersTrades>()).ResponseData.Single(each => each.id == offer).feeRequired;

        async Task<T> Heard<T>() where T : ServerResponse
        {
            while (true)
            {
                if (second.Decode(await socket.ReceiveBatchAsync()).OfType<T>().FirstOrDefault() is { } heard)
                    return heard;
            }
        }
    }

    [Fact]
    public async Task Offers_invitations_and_points_are_told_after_a_lost_connection()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync());
        await first.StartupAsync();
        await second.StartupAsync();
        await second.DoAsync(new RequestPostStartupServiceGetPostStartupData());

        var offer = (await first.AskAsync(new RequestTradeServiceCreateTrade(Good("marble"), Good("steel")))).ResponseData.id;
        await first.DoAsync(new RequestGuildServiceCreateGuild(
            "The Open Windows", "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, "closed"));
        var invitation = (await first.AskAsync(new RequestGuildServiceInvitePlayer(second.Guest.playerId))).ResponseData.id;
        var news = await ComeBackAsync();
        Assert.Contains(news.One<ResponseTradeServiceGetOtherPlayersTrades>().ResponseData, each => each.id == offer);
        Assert.Contains(news.One<ResponseGuildServiceGetMembershipRequests>().ResponseData, each => each.id == invitation);

        await first.DoAsync(new RequestGuildServiceDisinvitePlayer(invitation));
        news = await ComeBackAsync();
        Assert.DoesNotContain(news.One<ResponseGuildServiceGetMembershipRequests>().ResponseData, each => each.id == invitation);

        World.Visit(first.Guest.playerId, turn =>
        {
            var fellowship = turn.Players.FindFellowship(turn.Player.Fellowship)!;
            Membership.Enter(turn, turn.For(second.Guest.playerId).Player, fellowship);
            Tournaments.StandingOf(turn).Points[turn.PlayerId] = 20;
        });
        news = await ComeBackAsync();
        Assert.Contains(
            news.One<ResponseTournamentServiceGetTournamentOverview>().ResponseData.contributors, each => each.score == 20);

        async Task<List<ServerResponse>> ComeBackAsync()
        {
            using var socket = await WireSocket.ConnectAsync(second);
            var told = second.Decode(await socket.ReceiveBatchAsync());
            World.DropSockets();
            return told;
        }
    }

    [Fact]
    public async Task Letters_and_searches_find_exactly_the_typed_one_of_two_names_that_differ_only_by_case()
    {
        var writer = await NewPlayerAsync();
        foreach (var name in (string[])["Özgür", "özgür"])
        {
            var player = await NewPlayerAsync();
            await player.StartupAsync();
            World.Visit(player.Guest.playerId, turn =>
            {
                turn.Realm.Accounts.Rename(turn.PlayerId, name);
                turn.Player.Name = name;
            });
        }

        foreach (var name in (string[])["Özgür", "özgür", "Özgür, özgür"])
        {
            var letter = (await writer.AskAsync(new RequestMessageServiceSendMessage(name, "At noon?", "Tea"))).ResponseData;
            Assert.Equal(name, string.Join(", ", letter.recipients));
        }

        var found = (await writer.AskAsync(new RequestOtherPlayerServiceSearchPlayerByName("özgür"))).ResponseData;
        Assert.Equal("özgür", found.playerName);
    }

    [Fact]
    public async Task Nobody_finds_letters_in_their_name_that_they_did_not_write()
    {
        var first = await NewPlayerAsync();
        await first.StartupAsync();
        await first.DoAsync(new RequestGuildServiceCreateGuild(
            "The First Ones", "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, "open"));
        var before = (await first.AskAsync(new RequestMessageServiceGetMessageOverview("combined"))).ResponseData.metadata.Keys;

        await (await NewPlayerAsync()).StartupAsync();

        Assert.Equal(
            before, (await first.AskAsync(new RequestMessageServiceGetMessageOverview("combined"))).ResponseData.metadata.Keys);
    }

    [Fact]
    public async Task A_reported_letter_is_marked_and_all_conversations_stay_in_their_order()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        Pass(3600);
        var before = await OrderAsync();
        var (conversation, letter) = (await player.AskAsync(new RequestMessageServiceFetchMessages("combined", 0, 50)))
            .ResponseData.messages.SelectMany(each => each.posts.Select(post => (each.id, post)))
            .Last(each => Locals.IsLocal(each.post.author.player_id));

        var told = await player.DoAsync(new RequestMessageServiceReportPlayer(conversation, letter.post_id, "Spam"));

        var sent = told.One<ResponseMessageServiceFetchMessages>().ResponseData.messages.Single(each => each.id == conversation);
        Assert.True(sent.posts.Single(post => post.post_id == letter.post_id).is_reported);
        Assert.Equal(before, await OrderAsync());

        async Task<List<int>> OrderAsync() =>
        [
            .. (await player.AskAsync(new RequestMessageServiceGetMessageOverview("combined"))).ResponseData.metadata
                .OrderByDescending(each => each.Value).Select(each => each.Key),
        ];
    }

    [Fact]
    public async Task Whoever_is_overtaken_hears_of_the_new_rank()
    {
        var (first, second) = (await NewPlayerAsync(), await NewPlayerAsync());
        var before = (await first.DoAsync(new RequestStartupServiceGetData())).One<ResponseRankingServiceNewRank>().ResponseData;
        await second.StartupAsync();

        World.Visit(second.Guest.playerId, turn => turn.City.Researched.UnionWith(Technologies.All.Select(each => each.Key)));

        var told = await first.DoAsync(new RequestCityResourcesServiceGetResources());
        Assert.Equal(before.rank + 1, told.One<ResponseRankingServiceNewRank>().ResponseData.rank);
    }

    private static CityGoodVO Good(string id) => new() { good_id = id, value = 10 };
}
