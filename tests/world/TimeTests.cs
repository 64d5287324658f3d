using System.Text.Json.Nodes;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Features;

namespace Tessary.World.Tests;

/// <summary>A computer whose date is wrong, and is put right.</summary>
public sealed class TimeTests : IDisposable
{
    private static readonly DateTimeOffset Today = new(2026, 12, 29, 20, 0, 0, TimeSpan.Zero);

    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world").FullName;
    private readonly WrongClock clock = new();
    private readonly List<Exception> failures = [];
    private long founded;
    private int player;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(-2 / 24.0), InlineData(-2), InlineData(-400), InlineData(-20_000)]
    public async Task Set_back_it_holds_up_nothing(double days)
    {
        await using (var world = await FoundAsync())
        {
            clock.SetDate(Today.AddDays(days));
            clock.Advance(TimeSpan.FromSeconds(100));
            Assert.Equal(100, TimePassedIn(world));
        }

        await using (var world = await StartAsync())
        {
            Assert.Equal(100, TimePassedIn(world));
            clock.Advance(TimeSpan.FromSeconds(100));
            Assert.Equal(200, TimePassedIn(world));
            using var client = new WireClient(world.Address);
            await client.RegisterAsync();
            await client.StartupAsync();
            await client.DoAsync(new RequestCityMapServiceUpdate());
        }

        // What passes while nobody plays counts, too.
        clock.Advance(TimeSpan.FromSeconds(60));
        await using (var world = await StartAsync())
        {
            Assert.Equal(260, TimePassedIn(world));
            clock.SetDate(Today.AddSeconds(300));
            Assert.Equal(300, TimePassedIn(world));
        }

        Assert.Empty(failures);
    }

    [Fact]
    public async Task Set_ahead_and_put_right_it_freezes_nothing()
    {
        const int Day = 86_400;
        await using (var world = await FoundAsync())
        {
            clock.SetDate(Today.AddYears(100));
            Assert.Equal(0, TimePassedIn(world));
            clock.SetDate(Today.AddDays(21));
            Assert.Equal(21 * Day, TimePassedIn(world));
            clock.SetDate(Today);
            clock.Advance(TimeSpan.FromHours(1));
            Assert.Equal(21 * Day + 3600, TimePassedIn(world));
        }

        clock.Advance(TimeSpan.FromDays(1));
        await using (var world = await StartAsync())
        {
            Assert.Equal(22 * Day + 3600, TimePassedIn(world));

            // Clients are told what time it is.
            using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
            using var reply = await http.GetAsync(world.MarketAddress("en"));
            Assert.Equal(Today.AddDays(22).AddHours(1), reply.Headers.Date);
        }
    }

    [Fact]
    public async Task Seconds_that_bring_nothing_are_not_written_down()
    {
        await using var world = await FoundAsync();
        SavedAfterSeconds();
        var before = SavedAfterSeconds();
        Assert.Empty(SavedAfterSeconds().Except(before));

        string[] SavedAfterSeconds()
        {
            string[] saved = [];
            clock.Advance(TimeSpan.FromSeconds(5));
            world.Visit(player, turn =>
            {
                PostStartupService.PassTime(turn);
                saved = [.. JsonNode.Parse(turn.Saved)!.AsObject().Select(each => $"{each.Key}: {each.Value}")];
            });
            return saved;
        }
    }

    private async Task<LocalWorld> FoundAsync()
    {
        var world = await StartAsync();
        using var client = new WireClient(world.Address);
        await client.RegisterAsync();
        player = client.Guest.playerId;
        founded = TimePassedIn(world);
        return world;
    }

    private long TimePassedIn(LocalWorld world)
    {
        long now = 0;
        world.Visit(player, turn => now = turn.Now);
        return now - founded;
    }

    private Task<LocalWorld> StartAsync() => LocalWorld.StartAsync(new()
    {
        DataFolder = folder,
        Clock = clock,
        StartingWorld = StartingWorld.Advanced,
        FirstEvent = "theater_zodiac",
        OnFailure = failures.Add,
    });

    /// <summary>Time passes at its pace, whatever the date says.</summary>
    private sealed class WrongClock() : FakeTimeProvider(Today)
    {
        private TimeSpan error;

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + error;

        public override long GetTimestamp() => base.GetUtcNow().Ticks;

        public void SetDate(DateTimeOffset date) => error = date - base.GetUtcNow();
    }
}
