using Tessary.World.Features;
using Tessary.World.Storage;

namespace Tessary.World.Tests.Features;

public sealed class CalendarTests() : WorldTest(StartingWorld.AfterTutorial)
{
    private const long Founded = 1_700_000_123;
    private const int Day = 86_400;

    [Fact]
    public void All_of_it_is_on_when_the_world_is_made_and_the_event_is_the_one_that_was_asked_for()
    {
        foreach (var (subType, type) in Calendar.CurrencyEvents)
        {
            var calendar = On(0, subType);

            Assert.All(Enum.GetValues<Recurring>(), kind => Assert.NotNull(calendar.Running(kind)));
            var first = calendar.Latest(Recurring.CurrencyEvent);
            Assert.Equal((type, subType), (first.Type, first.SubType));
        }
    }

    [Fact]
    public void Each_recurs_after_its_pause_and_the_events_take_turns()
    {
        var running = Enumerable.Range(0, 400).Select(day => On(day, "tile_amuni")).ToList();
        foreach (var kind in Enum.GetValues<Recurring>())
        {
            var seen = running.Select(calendar => calendar.Running(kind)).ToList();
            Assert.Contains(null, seen);
            var occasions = seen.OfType<Occasion>().Distinct().ToList();
            Assert.Equal(Enumerable.Range(0, occasions.Count), occasions.Select(occasion => occasion.Number));
        }

        Assert.Equal(
            Calendar.CurrencyEvents.Select(each => each.SubType).Order(),
            running.Select(calendar => calendar.Latest(Recurring.CurrencyEvent).SubType).Distinct().Order());
        var pause = On(7, "tile_amuni");
        Assert.Null(pause.Running(Recurring.CurrencyEvent));
        Assert.Equal(Founded + 8 * Day, pause.Next(Recurring.CurrencyEvent).Start);
    }

    [Fact]
    public async Task An_event_comes_is_begun_by_the_player_ends_and_comes_again_unasked()
    {
        var client = await NewPlayerAsync();
        static (string, int)[] StatesIn(IEnumerable<AbstractSeasonalEventVO> events) =>
            [.. events.Cast<SeasonalEventVO>().Where(each => each.type == "challengeEvent")
                .Select(each => (each.state, each.remainingTime))];

        var first = (await client.StartupAsync()).seasonal_events;
        Assert.Equal([("new", 4 * Day), ("coming", 10 * Day)], StatesIn(first));
        var begun = await client.DoAsync(
            new RequestSeasonalEventsServiceConfirmEventStarted(
                first.Cast<SeasonalEventVO>().First(each => each.state == "new").eventId));
        Assert.Equal(("running", 4 * Day), StatesIn(begun.One<ResponseSeasonalEventsServiceGetEvents>().ResponseData)[0]);
        Pass(5 * Day);
        Assert.Equal(("end", 0), StatesIn((await AskForEventsAsync()).ResponseData)[0]);
        Assert.Equal([("coming", 5 * Day)], StatesIn((await AskForEventsAsync()).ResponseData));

        Pass(5 * Day - 10);
        using var socket = await WireSocket.ConnectAsync(client);
        await client.StartupAsync();
        await client.DoAsync(new RequestPostStartupServiceGetPostStartupData());
        Pass(10);

        var news = client.Decode(await socket.ReceiveBatchAsync()).One<ResponseSeasonalEventsServiceGetEvents>();
        Assert.Equal([("new", 4 * Day), ("coming", 10 * Day)], StatesIn(news.ResponseData));

        async Task<ResponseSeasonalEventsServiceGetEvents> AskForEventsAsync() =>
            (await client.DoAsync(new RequestSeasonalEventsServiceRequestEventsUpdate()))
                .One<ResponseSeasonalEventsServiceGetEvents>();
    }

    private static Calendar On(int day, string? firstEvent) =>
        new(new Origin(Seed: -5, Founded, firstEvent), Founded + (long)day * Day);
}
