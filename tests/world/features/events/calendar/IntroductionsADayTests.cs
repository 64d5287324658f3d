/*
 * Checks a limit of two event introductions a day, with a pause of one minute between events. Both
 * tests drive a player through time with Pass and read the events from a fresh startup reply. An
 * event shows as "new" until its start is confirmed, so a test confirms one before it waits for
 * the next.
 */
namespace Tessary.World.Tests.Features;

public sealed class IntroductionsADayTests() : WorldTest(StartingWorld.Advanced, "tile_amuni")
{
    protected override TimeSpan PauseBetweenEvents => TimeSpan.FromMinutes(1);

    protected override int IntroductionsADay => 2;

    [Fact]
    public async Task Two_events_are_introduced_on_a_day_and_the_others_just_begin()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        foreach (var type in new[] { "tileEvent", "seasonPass" })
        {
            Pass(60);
            var introduced = Assert.Single(await EventsAsync(player), each => each.state == "new");
            Assert.Equal(type, introduced.type);
            await player.DoAsync(new RequestSeasonalEventsServiceConfirmEventStarted(introduced.eventId));
        }
        // Two introductions are used up, so the other three types must be running without ever
        // having been "new" or confirmed.
        Pass(60);
        Assert.Equal(
            ["challengeEvent", "seasonPass", "spireEvent", "tileEvent", "tournament"],
            (await EventsAsync(player)).Where(each => each.state == "running").Select(each => each.type).Order());

        // The wait has to outlast the running events. The pause still applies afterwards, hence
        // nothing new until 60 seconds later.
        Pass(8 * 86_400);
        Assert.DoesNotContain(await EventsAsync(player), each => each.state == "new");
        Pass(60);
        Assert.Single(await EventsAsync(player), each => each.state == "new");
    }

    [Fact]
    public async Task Events_that_are_begun_after_midnight_leave_the_new_day_its_introductions()
    {
        var player = await NewPlayerAsync();
        await player.StartupAsync();
        // The second event is introduced on the first day but confirmed 86,400 seconds later. A
        // third introduction then shows that the new day has its own count.
        foreach (var wait in new[] { 0, 86_400 })
        {
            Pass(60);
            var introduced = Assert.Single(await EventsAsync(player), each => each.state == "new");
            Pass(wait);
            await player.DoAsync(new RequestSeasonalEventsServiceConfirmEventStarted(introduced.eventId));
        }

        Pass(60);
        Assert.Equal("tournament", Assert.Single(await EventsAsync(player), each => each.state == "new").type);
    }

    private static async Task<List<SeasonalEventVO>> EventsAsync(WireClient player) =>
        [.. (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()];
}
