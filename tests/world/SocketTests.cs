/*
 * Tests the socket over which the world sends news to a client unasked, beside the usual requests
 * and answers. A test makes a player, connects a WireSocket for that client, causes a change by a
 * request, a grant, a push or the passing of time, and then reads what arrives in order. Frames
 * are text: a command, header lines, an empty line and a closing null character. ReceiveAsync
 * returns null once the socket has been closed properly, and batches of news are decoded by the
 * client like answers.
 */
using System.Net.WebSockets;

namespace Tessary.World.Tests;

public sealed class SocketTests() : WorldTest(StartingWorld.AfterTutorial)
{
    [Fact]
    public async Task Every_frame_gets_its_receipt_and_a_goodbye_closes_cleanly()
    {
        using var socket = await WireSocket.ConnectAsync(await NewPlayerAsync());

        await socket.SendAsync("SUBSCRIBE\nid:sub-0\ndestination:/queue/\nreceipt:1\n\n\0");
        await socket.SendAsync("DISCONNECT\nreceipt:2\n\n\0");

        // The subscription brings two frames, its receipt and then the message with the connected
        // header. The receipt for the goodbye is therefore the third frame, and the null after it
        // shows that nothing else was sent before closing.
        Assert.Equal("RECEIPT\nreceipt-id:1\n\n\0", await socket.ReceiveAsync());
        Assert.Contains("\nX-SocketServer-Method:connected\n", await socket.ReceiveAsync());
        Assert.Equal("RECEIPT\nreceipt-id:2\n\n\0", await socket.ReceiveAsync());
        Assert.Null(await socket.ReceiveAsync());
        Assert.Equal(WebSocketCloseStatus.NormalClosure, socket.CloseStatus);
    }

    /// <summary>
    /// The three frames are a wrong passcode, a missing one, and a subscription without any CONNECT
    /// before it.
    /// </summary>
    [Theory]
    [InlineData("CONNECT\npasscode:guess\nreceipt:5\n\n\0")]
    [InlineData("CONNECT\nreceipt:5\n\n\0")]
    [InlineData("SUBSCRIBE\nreceipt:5\n\n\0")]
    public async Task Without_the_passcode_there_is_only_an_error(string frame)
    {
        // OpenAsync is needed here, because a socket from ConnectAsync already accepts
        // subscriptions, as the test above shows.
        using var socket = (await WireSocket.OpenAsync(await NewPlayerAsync())).Socket;

        await socket.SendAsync(frame);

        // The wording of the message is left open, but it must not be empty or run over a line,
        // and the receipt number must be the one that was sent.
        Assert.Matches("^ERROR\nmessage:.+\nreceipt-id:5\n\n\0$", await socket.ReceiveAsync());
        Assert.Null(await socket.ReceiveAsync());
    }

    [Fact]
    public async Task What_time_has_brought_arrives_unasked()
    {
        var client = await NewPlayerAsync();
        var site = (await client.AskAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11)))
            .ResponseData[0];
        using var socket = await WireSocket.ConnectAsync(client);
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());

        // The client sends nothing after this, so the finished building can reach it only through
        // the socket.
        Pass(60);

        Assert.IsType<ProducingVO>(client.Decode(await socket.ReceiveBatchAsync()).Entity(site.id).state);
    }

    [Fact]
    public async Task Whoever_comes_back_hears_what_was_missed()
    {
        var client = await NewPlayerAsync();
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        var site = (await client.AskAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11)))
            .ResponseData[0];
        // The construction ends before there is a socket, so the news has to be delivered on
        // connecting.
        Pass(60);

        using var socket = await WireSocket.ConnectAsync(client);

        // The world may notice the end of the construction while the client is connecting. Then the answer tells of the building
        // first, and of the whole city afterwards.
        var city = client.Decode(await socket.ReceiveBatchAsync()).OfType<ResponseCityMapServiceReset>().Last().ResponseData;
        // Entity would not do here, because it accepts only one description of the city and this
        // batch may hold two.
        Assert.IsType<ProducingVO>(city.Single(entity => entity.id == site.id).state);
    }

    [Fact]
    public async Task An_oversized_frame_closes_the_socket()
    {
        using var socket = await WireSocket.ConnectAsync(await NewPlayerAsync());

        // The size alone matters, since this text is no valid frame. The first thing received is
        // already the end, so no ERROR frame comes before the closing.
        await socket.SendAsync(new string('x', 40_000));

        Assert.Null(await socket.ReceiveAsync());
        Assert.Equal(WebSocketCloseStatus.MessageTooBig, socket.CloseStatus);
    }

    [Fact]
    public async Task The_heart_beats_on_the_world_clock_unless_it_is_silenced()
    {
        var client = await NewPlayerAsync();
        await client.StartupAsync();
        using var socket = await WireSocket.ConnectAsync(client);
        Pass(10);
        Assert.Equal("\n", await socket.ReceiveAsync());

        // The silence lasts three times as long as the wait that brought a beat above, so a beat
        // would be due if the fault did not hold it back.
        World.Faults.SilentSockets = true;
        Pass(30);
        World.Faults.SilentSockets = false;

        // Frames are read in the order in which they were sent, so a beat from the silent time
        // would turn up here instead of the receipt.
        await socket.SendAsync("SEND\nreceipt:1\n\n\0");
        Assert.StartsWith("RECEIPT", await socket.ReceiveAsync());
    }

    [Fact]
    public async Task A_change_reaches_the_same_player_elsewhere_and_nobody_else()
    {
        var (here, stranger, elsewhere) = (await NewPlayerAsync(), await NewPlayerAsync(), NewClient());
        // Entering with the mid of the first guest makes this client a second device of the same
        // player.
        await elsewhere.EnterAsync(here.Guest.world, here.Guest.mid);
        using var own = await WireSocket.ConnectAsync(here);
        using var other = await WireSocket.ConnectAsync(elsewhere);
        using var strange = await WireSocket.ConnectAsync(stranger);

        var placed = await here.AskAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11));
        World.Grant(here.Guest.playerId, "premium", 50);
        // Push returns the number of sockets it reached, here the only one of the stranger.
        Assert.Equal(1, World.Push(stranger.Guest.playerId, new ResponseCityResourcesServiceGetPremium { ResponseData = 1 }));

        Assert.Equal(15, here.Decode(await other.ReceiveBatchAsync()).Entity(placed.ResponseData[0].id).x);
        // The news carries the new total and not the 50 that were granted. One also fails if the
        // player's own socket gets no premium in its first batch.
        Assert.Equal(200, here.Decode(await own.ReceiveBatchAsync()).One<ResponseCityResourcesServiceGetPremium>().ResponseData);
        // Had the building or the grant of the other player leaked to the stranger, this first
        // batch would not hold the pushed 1 alone.
        Assert.Equal(
            1, here.Decode(await strange.ReceiveBatchAsync()).One<ResponseCityResourcesServiceGetPremium>().ResponseData);
    }

    // The world describes the city after a refusal. The client takes a building that is missing there for sold.
    [Fact]
    public async Task A_refusal_that_comes_with_news_of_one_building_describes_them_all()
    {
        var (here, elsewhere) = (await NewPlayerAsync(), NewClient());
        await elsewhere.EnterAsync(here.Guest.world, here.Guest.mid);
        using var socket = await WireSocket.ConnectAsync(elsewhere);
        await here.AskAsync(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11));

        // The building that the other device placed is still news for this client, so even the
        // refusal brings a description of the city.
        var reply = await elsewhere.SendAsync(new RequestWorldMapScoutServiceFindProvincesToScout());

        Assert.Equal("Not possible here", RefusalIn(reply).title);
        // Visit hands the state to a callback, so the count comes out through a captured variable.
        // It is what the world itself holds, against which the last description in the reply is
        // measured.
        var count = 0;
        World.Visit(here.Guest.playerId, turn => count = turn.City.Buildings.Count);
        Assert.Equal(count, reply.OfType<ResponseCityMapServiceReset>().Last().ResponseData.Count);
    }

    [Fact]
    public async Task Nobody_is_told_through_a_socket_that_has_just_been_dropped()
    {
        var client = await NewPlayerAsync();
        using var socket = await WireSocket.ConnectAsync(client);
        var news = new ResponseCityResourcesServiceGetPremium { ResponseData = 1 };
        Assert.Equal(1, World.Push(client.Guest.playerId, news));

        World.DropSockets();

        // Nothing is awaited between dropping and pushing, so the world must forget its sockets at
        // once and not only when a later send fails.
        Assert.Equal(0, World.Push(client.Guest.playerId, news));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_socket_that_was_broken_comes_back_with_the_same_passcode(bool byRestart)
    {
        var client = await NewPlayerAsync();
        using var broken = await WireSocket.ConnectAsync(client);
        var before = (await client.AskAsync(new RequestMobileServiceGetSocketInfo())).ResponseData;

        if (byRestart)
            await World.RestartAsync();
        else
            World.DropSockets();

        // A broken connection ends with an exception, whereas a proper closing would make
        // ReceiveAsync return null.
        await Assert.ThrowsAsync<WebSocketException>(broken.ReceiveAsync);
        using var again = await WireSocket.ConnectAsync(client);
        // Compares member by member, because the two answers are different objects.
        Assert.Equivalent(before, (await client.AskAsync(new RequestMobileServiceGetSocketInfo())).ResponseData);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task News_that_is_read_after_a_later_answer_brings_back_nothing_old(bool isAnswerLost)
    {
        var client = await NewPlayerAsync();
        await client.StartupAsync();
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        using var socket = await WireSocket.ConnectAsync(client);
        World.Grant(client.Guest.playerId, "money", 50);
        // The request is signed once, so posting it twice repeats the very same request, as a
        // client does that never saw the answer.
        var request = client.Sign(new RequestCityMapServicePlaceBuilding("R_Humans_Residential_1", 15, 11));
        if (isAnswerLost)
            await client.PostBatchAsync(request);

        var heard = client.Decode(await client.PostBatchAsync(request));
        for (var call = 0; call < 2; call++)
            heard.AddRange(client.Decode(await socket.ReceiveBatchAsync()));

        var told = heard.OfType<ResponseCityResourcesServiceGetResources>().Select(each => each.ResponseData.resources["money"])
            .ToList();
        // The amounts stand in the order of reading, first the answer and then both socket
        // batches. The last must be the current stock. A higher one, from before the building was
        // paid for, must also occur, or the test would not have met any old news.
        Assert.Equal((await client.StockAsync())["money"], told[^1]);
        Assert.Contains(told, each => each > told[^1]);
    }

    [Fact]
    public async Task The_answer_to_a_mere_report_which_a_client_in_the_tutorial_ignores_brings_no_news()
    {
        var client = await NewPlayerAsync();
        await client.StartupAsync();
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        using var socket = await WireSocket.ConnectAsync(client);
        World.Grant(client.Guest.playerId, "money", 50);

        // The grant must not be spent on this answer, because a client that ignores it would never
        // learn of the money. The next answer, which is read, has to bring it.
        var unread = await client.SendAsync(new RequestTutorialServiceStep([]));
        var read = await client.SendAsync(new RequestCityInformationServiceGetCulture());

        Assert.Empty(unread.OfType<ResponseCityResourcesServiceGetResources>());
        Assert.NotEmpty(read.OfType<ResponseCityResourcesServiceGetResources>());
    }
}
