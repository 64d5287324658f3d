using System.Net;
using System.Text;

namespace Tessary.World.Tests;

public sealed class ReliabilityTests() : WorldTest(StartingWorld.AfterTutorial)
{
    private const string Placing = "CityMapService.placeBuilding";

    [Fact]
    public async Task A_retry_after_a_lost_reply_and_a_restart_books_nothing_twice_and_tells_the_present()
    {
        var client = await NewPlayerAsync();
        var (place, money) = (Place(), (await client.StockAsync())["money"]);
        World.Faults.DropReply(Placing);
        await Assert.ThrowsAsync<HttpRequestException>(() => client.SendAsync(place));
        await World.RestartAsync();
        World.Grant(client.Guest.playerId, "money", 1);

        // Ids may have gaps, since all clients of a program number their requests together.
        ServerRequest later = new RequestCityMapServiceUpdate();
        while (later.RequestId < place.RequestId + 1000)
            later = new RequestCityMapServiceUpdate();
        await client.DoAsync(later);

        var reply = await client.DoAsync(place);

        Assert.Equal(15, Assert.Single(reply.One<ResponseCityMapServicePlaceBuilding>().ResponseData).x);
        Assert.Equal(money - 200 + 1, reply.Stock()["money"]);
        Assert.Equal(2, World.Faults.Seen(Placing));
    }

    [Fact]
    public async Task What_time_has_finished_is_not_lost_with_the_reply_that_first_told_of_it()
    {
        var client = await NewPlayerAsync();
        var (house, update) = ((await client.AskAsync(Place())).ResponseData[0], new RequestCityMapServiceUpdate());
        Pass(3 * 3600);
        World.Faults.DropReply("CityMapService.update");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.SendAsync(update));

        Assert.IsType<ProductionFinishedVO>((await client.DoAsync(update)).Entity(house.id).state);
    }

    [Fact]
    public async Task A_start_whose_reply_was_lost_is_told_anew_and_without_news_behind_it()
    {
        var client = await NewPlayerAsync();
        var startup = new RequestStartupServiceGetData();
        World.Faults.DropReply("StartupService");
        await Assert.ThrowsAsync<HttpRequestException>(() => client.SendAsync(startup));

        var reply = await client.DoAsync(startup);

        reply.One<ResponseStartupServiceGetData>();
        Assert.Empty(reply.OfType<ResponseCityMapServiceReset>());
    }

    [Fact]
    public async Task A_refusal_spares_the_rest_of_its_batch_and_stays_a_refusal_when_replayed()
    {
        var client = await NewPlayerAsync();
        var second = Place();
        var reply = await client.SendAsync(Place(), second, new RequestCityMapServicePlaceBuilding("S_Humans_Trail", 23, 6));
        Assert.Equal(second.RequestId, reply.One<ResponseExceptionServiceException>().RequestId);
        var placed = reply.OfType<ResponseCityMapServicePlaceBuilding>().ToList();
        Assert.Equal(2, placed.Count);

        await client.DoAsync(new RequestCityMapServiceRemoveBuilding(placed[0].ResponseData[0].id));

        RefusalIn(await client.SendAsync(second));
    }

    [Fact]
    public async Task Forged_damaged_and_oversized_batches_are_refused_and_change_nothing()
    {
        var (client, other) = (await NewPlayerAsync(), await NewPlayerAsync());
        var (before, body) = (await client.SnapshotAsync(), client.Sign(Place()));
        string Signed(string json) => RequestSignature.Compute(
            client.Session.csrfToken, RequestSignature.ConfiguredSecret, Encoding.UTF8.GetBytes(json)) + json;

        foreach (var (text, token) in new (string, string?)[]
        {
            (body.Replace("15,11", "15,13"), null), (body[10..], null), ("", null), (Signed(body[10..^5]), null),
            (Signed("{}"), null), (body, ""), (other.Sign(Place()), other.Session.csrfToken),
        })
            Assert.IsType<GameExceptionVO>(RefusalIn(client.Decode(await client.PostBatchAsync(text, token))));
        var illTyped = await client.PostBatchAsync(Signed(body[10..].Replace("15,11", "{},11")));
        Assert.IsType<SoftGameExceptionVO>(RefusalIn(client.Decode(illTyped)));
        client.Http.DefaultRequestHeaders.ExpectContinue = true;
        var oversized = await Assert.ThrowsAsync<HttpRequestException>(() => client.PostBatchAsync(new string(' ', 300_000)));

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, oversized.StatusCode);
        Assert.Equal(before, await client.SnapshotAsync());
    }

    [Fact]
    public async Task An_ended_session_is_redirected_to_the_login()
    {
        var client = await NewPlayerAsync();
        await client.GateAsync("logout", new MobileGameLogoutRequestVO { sid = client.Session.sid });
        Assert.IsType<ResponseExceptionServiceRedirect>(Assert.Single(await client.SendAsync(Place())));

        await client.EnterAsync(client.Guest.world, client.Guest.mid);
        World.ExpireSessions();
        Assert.IsType<ResponseExceptionServiceRedirect>(Assert.Single(await client.SendAsync(Place())));

        await client.EnterAsync(client.Guest.world, client.Guest.mid);
        await client.DoAsync(Place());
    }

    [Fact]
    public async Task Held_and_delayed_replies_wait_while_others_pass()
    {
        var client = await NewPlayerAsync();
        var (hold, delay) = (World.Faults.Hold(Placing), World.Faults.Delay("StartupService", TimeSpan.FromSeconds(20)));
        var (held, delayed) = (client.DoAsync(Place()), client.StartupAsync());
        await Task.WhenAll(hold.Reached, delay.Reached);

        Pass(19);
        await client.StockAsync();
        Assert.False(held.IsCompleted || delayed.IsCompleted);
        Pass(1);
        await delayed;
        hold.Release();
        await held;
    }

    [Fact]
    public async Task Stopping_cuts_a_held_reply_off()
    {
        var client = await NewPlayerAsync();
        var hold = World.Faults.Hold(Placing);
        var held = client.DoAsync(Place());
        await hold.Reached;

        await World.StopAsync();

        await Assert.ThrowsAsync<HttpRequestException>(() => held);
    }

    [Fact]
    public async Task Nobody_is_kept_waiting_any_more_who_has_hung_up()
    {
        var client = await NewPlayerAsync();
        var hold = World.Faults.Hold(Placing);
        var held = client.DoAsync(Place());
        await hold.Reached;
        Assert.Equal(1, World.Faults.RepliesKept);

        client.Dispose();

        await Assert.ThrowsAnyAsync<Exception>(() => held);
        Assert.True(SpinWait.SpinUntil(() => World.Faults.RepliesKept == 0, TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public async Task Switches_that_come_before_the_world_leave_it_untouched_and_spring_back()
    {
        var client = await NewPlayerAsync();
        var before = await client.SnapshotAsync();
        World.Faults.DropRequest(Placing, times: 2);
        World.Faults.Refuse(Placing, 502);
        World.Faults.Refuse(Placing, new SoftGameExceptionVO { code = 9000 });
        World.Faults.Answer(Placing, "[]");
        World.Faults.DropRequest("manifest_checksum");

        foreach (var status in (HttpStatusCode?[])[null, null, HttpStatusCode.BadGateway])
            Assert.Equal(status, (await Assert.ThrowsAsync<HttpRequestException>(() => client.SendAsync(Place()))).StatusCode);
        Assert.Equal(9000, RefusalIn(await client.SendAsync(Place())).code);
        Assert.Empty(await client.SendAsync(Place()));
        await Assert.ThrowsAsync<HttpRequestException>(
            () => client.Http.GetAsync($"{World.ContentAddress}/ios/manifest_checksum_v5-1"));

        Assert.Equal(before, await client.SnapshotAsync());
        await client.DoAsync(Place());
    }

    [Fact]
    public async Task A_failure_of_the_world_itself_is_told_and_answered()
    {
        var failures = new List<Exception>();
        await using var broken = await LocalWorld.StartAsync(new()
        {
            OnCarriedOut = (_, _) => throw new InvalidDataException("broken"),
            OnFailure = failures.Add,
        });
        using var client = new WireClient(broken.MarketAddress("en"));
        await client.RegisterAsync();

        var answer = await Assert.ThrowsAsync<HttpRequestException>(client.StockAsync);

        Assert.Equal(HttpStatusCode.InternalServerError, answer.StatusCode);
        Assert.Equal("broken", Assert.Single(failures).Message);
    }

    [Fact]
    public async Task A_reply_can_come_twice_or_by_half()
    {
        var client = await NewPlayerAsync();
        World.Faults.Repeat(Placing);
        World.Faults.CutOff("CityResourcesService.getResources");

        Assert.Equal(2, (await client.DoAsync(Place())).OfType<ResponseCityMapServicePlaceBuilding>().Count());
        await Assert.ThrowsAsync<InvalidDataException>(client.StockAsync);
    }

    private static RequestCityMapServicePlaceBuilding Place() => new("R_Humans_Residential_1", 15, 11);
}
