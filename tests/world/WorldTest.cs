using System.Collections.Concurrent;
using Microsoft.Extensions.Time.Testing;
using Tessary.World.Features;

namespace Tessary.World.Tests;

/// <summary>
/// Gives each test a world of its own, whose clock stands still until <see cref="Pass"/> moves it on. An exception in the world
/// fails the test.
/// </summary>
public abstract class WorldTest(StartingWorld start, string firstEvent = "theater_zodiac") : IAsyncLifetime
{
    private readonly ConcurrentQueue<Exception> failures = new();
    private readonly List<WireClient> clients = [];

    protected FakeTimeProvider Clock { get; } = new();

    protected LocalWorld World { get; private set; } = null!;

    protected virtual TimeSpan PauseBetweenEvents => TimeSpan.Zero;

    protected virtual int IntroductionsADay => int.MaxValue;

    public async ValueTask InitializeAsync() => World = await LocalWorld.StartAsync(new()
    {
        Clock = Clock,
        Seed = 7,
        StartingWorld = start,
        FirstEvent = firstEvent,
        PauseBetweenEvents = PauseBetweenEvents,
        IntroductionsADay = IntroductionsADay,
        OnFailure = failures.Enqueue,
    });

    public async ValueTask DisposeAsync()
    {
        clients.ForEach(client => client.Dispose());
        await World.DisposeAsync();
        Assert.Empty(failures);
    }

    protected static ExceptionVO RefusalIn(List<ServerResponse> reply) =>
        reply.One<ResponseExceptionServiceException>().ResponseData;

    protected WireClient NewClient(string market = "en")
    {
        clients.Add(new WireClient(World.MarketAddress(market)));
        return clients[^1];
    }

    protected async Task<WireClient> NewPlayerAsync(string race = "humans")
    {
        var client = NewClient();
        await client.RegisterAsync(race);
        return client;
    }

    /// <summary>
    /// Registers two players, and lets the first found a fellowship that the second enters. Nobody else can join it.
    /// </summary>
    protected async Task<(WireClient Archmage, WireClient Fellow)> NewFellowsAsync()
    {
        var archmage = await NewPlayerAsync();
        var fellow = await NewPlayerAsync();
        await archmage.StartupAsync();
        await fellow.StartupAsync();
        var own = await archmage.AskAsync(new RequestGuildServiceCreateGuild(
            "The Short Ladder", "", "guildbanner01", 0xB50000, "guildicon01", 0xFFFFFF, true, false, "closed"));
        World.Visit(fellow.Guest.playerId, turn =>
            Membership.Enter(turn, turn.Player, turn.Players.FindFellowship(own.ResponseData.id)!));
        return (archmage, fellow);
    }

    /// <summary>Moves the world's clock on by this many seconds.</summary>
    protected void Pass(int seconds) => Clock.Advance(TimeSpan.FromSeconds(seconds));
}
