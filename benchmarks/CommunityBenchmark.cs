/*
 * Starts two worlds from the same seed, a village that keeps its few players and a town that
 * Settle fills up to Crowd, and enters one client in each. The same ranking requests to both show
 * what the crowd costs. The chat part uses only the village, where Listener connects a full
 * fellowship and a fellowship of one, and a line counts as delivered when its members have heard
 * it. The measured actions block on their async calls, since Ratio is given synchronous actions.
 */
using Tessary.Api.Services;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Tests;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures two costs that grow with the number of players in a world: reading a ranking, and sending a chat line to all members
/// of a fellowship.
/// </summary>
internal sealed class CommunityBenchmark : IBenchmark
{
    private const int Crowd = 5000;

    public void Run(Report report) => RunAsync(report).GetAwaiter().GetResult();

    private static async Task RunAsync(Report report)
    {
        await using var village = await StartAsync();
        await using var town = await StartAsync();
        using var villager = new WireClient(village.Address);
        using var townsman = new WireClient(town.Address);
        await EnterAsync(villager);
        await EnterAsync(townsman);
        // Settle has to follow EnterAsync, because it acts as this player and copies the player's
        // race and portrait.
        Settle(town, townsman.Guest.playerId);
        foreach (var type in (string[])["player", "guild", "tournament"])
        {
            void Ask(WireClient client) =>
                client.AskAsync(new RequestRankingServiceGetRankingRange(type, 1, 50)).GetAwaiter().GetResult();
            report.Ratio(
                $"the ranking \"{type}\" among {Crowd} players, against {Locals.Count}", 2.4, () => Ask(townsman),
                () => Ask(villager));
        }

        await MeasureChatAsync(report, village);
    }

    private static Task<LocalWorld> StartAsync() =>
        LocalWorld.StartAsync(new() { Seed = 1, StartingWorld = StartingWorld.Advanced });

    private static async Task EnterAsync(WireClient client)
    {
        await client.RegisterAsync();
        await client.StartupAsync();
    }

    // Adds players as they are after their first day, in full fellowships.
    private static void Settle(LocalWorld world, int visitor) => world.Visit(visitor, turn =>
    {
        // The locals and the visitor count towards the crowd, so the settlers fill only the rest.
        for (var number = 0; number < Crowd - Locals.Count - 1; number++)
        {
            var player = turn.Shared<Player>(500_000 + number);
            player.Id = 500_000 + number;
            player.Name = $"Settler{number}";
            player.Race = turn.Player.Race;
            player.Portrait = turn.Player.Portrait;
            player.Chapter = 1 + number % 20;
            // Spreads the scores, so that the order of joining is not the order of rank: numbers 7
            // and 8 get 55433 and 3352.
            player.Score = number * 7919 % 60_000;
            player.Site = 10_000 + number;
            // Whole division fills one fellowship before the next begins: with 25 places, numbers
            // 0 to 24 go to 1000, and 25 goes to 1001 as its Archmage.
            var fellowship = turn.Shared<Fellowship>(1000 + number / Fellowship.MaxMembers);
            fellowship.Id = 1000 + number / Fellowship.MaxMembers;
            fellowship.Name = $"Settlement {fellowship.Id}";
            turn.Players.Join(
                player, fellowship.Id, number % Fellowship.MaxMembers == 0 ? Fellowship.Archmage : Fellowship.Fellow);
        }
    });

    private static async Task MeasureChatAsync(Report report, LocalWorld world)
    {
        const int Many = 2000, One = 2001;
        var members = new List<Listener>();
        // The <= adds one member more than a fellowship holds; this last one goes alone into the
        // other fellowship.
        for (var number = 0; number <= Fellowship.MaxMembers; number++)
            members.Add(await Listener.JoinAsync(world, number < Fellowship.MaxMembers ? Many : One));
        void Say(int fellowship)
        {
            var present = members.FindAll(member => member.Fellowship == fellowship);
            present[0].SayAsync().GetAwaiter().GetResult();
            // The sender waits for the line too. A line left unread on a socket would end that
            // member's next wait too early.
            Task.WhenAll(present.Select(member => member.HearAsync())).GetAwaiter().GetResult();
        }

        report.Ratio("a chat line to 25 connected members, against one", 2.6, () => Say(Many), () => Say(One));
        members.ForEach(member => member.Dispose());
    }

    private sealed record Listener(WireClient Client, WireSocket Socket, int Fellowship) : IDisposable
    {
        public static async Task<Listener> JoinAsync(LocalWorld world, int fellowship)
        {
            var client = new WireClient(world.Address);
            await EnterAsync(client);
            world.Visit(client.Guest.playerId, turn =>
            {
                turn.Shared<Fellowship>(fellowship).Id = fellowship;
                turn.Players.Join(turn.Player, fellowship);
            });
            return new Listener(client, await WireSocket.ConnectAsync(client), fellowship);
        }

        /// <summary>
        /// The $$ lets the JSON keep its single braces. A raw string knows no escapes, so the zero
        /// character that ends the frame is added separately.
        /// </summary>
        public Task SayAsync() => Socket.SendAsync(
            $$"""
            SEND
            X-SocketServer-Plugin:chat
            X-SocketServer-Method:send
            X-SocketServer-Topic:guild.{{Fellowship}}

            {"message":"Good morning!","customData":{"customJsonDataString":"{}"} }
            """ + "\0");

        public async Task HearAsync()
        {
            // Other messages are skipped. A null also ends the loop, because null == false is
            // false.
            while ((await Socket.ReceiveAsync())?.Contains("Good morning!", StringComparison.Ordinal) == false)
            {
            }
        }

        public void Dispose()
        {
            Socket.Dispose();
            Client.Dispose();
        }
    }
}
