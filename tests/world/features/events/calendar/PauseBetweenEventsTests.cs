/*
 * Checks that the pause before the next event runs from the player's confirmation of the last one.
 * Each round waits, finds one new event, confirms it late and looks again one second before the
 * pause is over.
 */
namespace Tessary.World.Tests.Features;

public sealed class PauseBetweenEventsTests() : WorldTest(StartingWorld.Advanced, "tile_amuni")
{
    protected override TimeSpan PauseBetweenEvents => TimeSpan.FromMinutes(1);

    [Fact]
    public async Task Players_hear_of_an_event_some_time_after_they_have_begun_the_last()
    {
        var player = await NewPlayerAsync();
        Assert.Single(await EventsAsync(player), each => each is { type: "tileEvent", state: "coming", remainingTime: 60 });
        foreach (var type in new[] { "tileEvent", "seasonPass", "tournament", "spireEvent", "challengeEvent" })
        {
            Pass(60);
            var events = await EventsAsync(player);
            Assert.Equal(type, Assert.Single(events, each => each.state == "new").type);
            // Ten minutes unconfirmed are far longer than the pause, yet 59 seconds after the
            // confirmation one second is still left. A pause counted from the introduction would
            // be over by then.
            Pass(600);
            await player.DoAsync(
                new RequestSeasonalEventsServiceConfirmEventStarted(events.Find(each => each.state == "new")!.eventId));
            Pass(59);
            events = await EventsAsync(player);
            Assert.DoesNotContain(events, each => each.state == "new");
            // After "challengeEvent", the last of the five, nothing is left to come.
            Assert.Equal(type == "challengeEvent" ? 0 : 1, events.Count(each => each is { state: "coming", remainingTime: 1 }));
        }
    }

    private static async Task<List<SeasonalEventVO>> EventsAsync(WireClient player) =>
        [.. (await player.StartupAsync()).seasonal_events.Cast<SeasonalEventVO>()];
}
