using Tessary.World.Features;
using Tessary.World.Storage;

namespace Tessary.World.Tests;

public sealed class CalendarTests
{
    private const long Founded = 1_700_000_123;
    private const int Day = 86_400;

    [Fact]
    public void All_of_it_is_on_when_the_world_is_made_and_the_event_is_the_one_that_was_asked_for()
    {
        foreach (var (subType, type) in Calendar.CurrencyEvents)
        {
            var today = On(0, subType).Today.ToList();

            Assert.Equal(Enum.GetValues<Recurring>(), today.Select(occasion => occasion.Kind));
            Assert.Equal((type, subType), (today[^1].Type, today[^1].SubType));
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

    private static Calendar On(int day, string? firstEvent) => new(new Origin(Seed: -5, Founded, firstEvent), Founded + (long)day * Day);
}
