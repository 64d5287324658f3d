using Tessary.World.Features;

namespace Tessary.World.Tests.Features;

public sealed class TreasureTests() : WorldTest(StartingWorld.Advanced)
{
    private const int Hour = 3600;

    private static RequestTreasureServiceOpenTreasure Open => new("currency_event");

    [Fact]
    public async Task Chests_lie_around_the_city_from_the_start_of_an_event_to_its_end()
    {
        var player = await NewPlayerAsync();
        var running = (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()
            .First(each => each.type == "theaterEvent" && each.state == "new").eventId;
        Assert.Empty(await ChestsAsync(player));
        RefusalIn(await player.SendAsync(Open));

        var begun = await player.DoAsync(new RequestSeasonalEventsServiceConfirmEventStarted(running));
        Assert.Equal(3, begun.One<ResponseTreasureServiceSpawnTreasure>().ResponseData.Count);

        var opened = await player.DoAsync(Open);
        Assert.Single(opened.One<ResponseTreasureServiceOpenTreasure>().ResponseData);
        Assert.Empty(opened.OfType<ResponseTreasureServiceSpawnTreasure>());
        Assert.Equal(2, (await ChestsAsync(player)).Count);

        Pass(4 * Hour);
        Assert.Equal(3, (await ChestsAsync(player)).Count);
        Pass(100 * Hour);
        Assert.Equal(6, (await ChestsAsync(player)).Count);
        Pass(100 * Hour);
        Assert.Empty(await ChestsAsync(player));
        RefusalIn(await player.SendAsync(Open));
        RefusalIn(await player.SendAsync(new RequestTreasureServiceOpenTreasure("video_ad")));
    }

    [Fact]
    public async Task A_mishap_waits_for_a_video_and_the_next_comes_hours_later()
    {
        var player = await NewPlayerAsync();
        Assert.True(await HasMishapAsync(player));

        var end = await BeginVideoAsync(player);
        Assert.True(await HasMishapAsync(player));
        await player.DoAsync(end);

        Assert.False(await HasMishapAsync(player));
        RefusalIn(await player.SendAsync(await BeginVideoAsync(player)));
        Pass(5 * Hour);
        Assert.True(await HasMishapAsync(player));
    }

    private static async Task<ServerRequest> BeginVideoAsync(WireClient player)
    {
        var id = (await player.DoAsync(new RequestVideoAdServiceGetFeatures())).One<ResponseVideoAdServiceGetFeatures>()
            .ResponseData
            .Single(feature => feature.featureId == VideoOffer.Incident).adId;
        await player.DoAsync(new RequestVideoAdServiceStart(VideoOffer.Incident, new VideoAdContextVO { adId = id }));
        return new RequestVideoAdServiceFinish(
            VideoOffer.Incident, new VideoAdFinishContextVO { adId = id, provider = "practice" });
    }

    private static async Task<List<TreasureVO>> ChestsAsync(WireClient player) =>
        (await player.DoAsync(new RequestTreasureServiceGetCurrencyEventTreasures()))
            .One<ResponseTreasureServiceGetCurrencyEventTreasures>().ResponseData;

    private static async Task<bool> HasMishapAsync(WireClient player) =>
        (await player.DoAsync(new RequestStartupServiceGetData())).OfType<ResponseTreasureServiceSpawnTreasure>()
            .Any(announced => announced.ResponseData.Any(each => each.type == "video_ad"));
}
