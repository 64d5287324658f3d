/*
 * Starts a world in a temporary folder and times it from the first line of its start to a crowd of
 * players. RunAsync runs the measurements in a fixed order: MeasureStartupAsync registers the one
 * client that MeasureChangesAsync then goes on using, while MeasureCrowdAsync makes a client and a
 * socket for each player. One queue gathers the failures that the world reports and the exceptions
 * of the players, and the last figure counts them.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.World;
using Tessary.World.Features;
using Tessary.World.Tests;

namespace Tessary.Benchmarks;

/// <summary>The local world over real connections and a real file, with an advanced city for every player.</summary>
internal sealed class WorldBenchmark : IBenchmark
{
    private const int Players = 200;
    private const int RoundsPerPlayer = 5;

    public void Run(Report report)
    {
        var folder = Directory.CreateTempSubdirectory("tessary-world");
        try
        {
            // Blocks until RunAsync has ended and so disposed of the world, which must happen
            // before the folder with its data is deleted.
            RunAsync(report, folder.FullName).GetAwaiter().GetResult();
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    private static async Task RunAsync(Report report, string folder)
    {
        var errors = new ConcurrentQueue<Exception>();
        var watch = Stopwatch.StartNew();
        // Comes before the world starts, so that the time still includes compiling this code. The
        // result itself is discarded.
        _ = new Locals(seed: 1).Ids;
        report.Figure(
            "the neighbours of a new world, their code still to be compiled", watch.Elapsed.TotalMilliseconds, "ms", 10);
        watch.Restart();
        await using var world = await LocalWorld.StartAsync(
            new() { DataFolder = folder, Seed = 1, StartingWorld = StartingWorld.Advanced, OnFailure = errors.Enqueue });
        report.Figure("from nothing to listening", watch.Elapsed.TotalMilliseconds, "ms");
        using var client = new WireClient(world.Address);
        await client.MasterAsync("version", new MobileVersionRequestVO());
        // The watch was not restarted after the previous figure, so this time includes the start
        // of the world.
        report.Figure("from nothing to the version's answer, all tables written", watch.Elapsed.TotalMilliseconds, "ms");

        await MeasureStartupAsync(report, client);
        await MeasureChangesAsync(report, client);
        await MeasureCrowdAsync(report, world, errors);
    }

    private static async Task MeasureStartupAsync(Report report, WireClient client)
    {
        await client.RegisterAsync();
        var times = new List<double>();
        var size = 0;
        for (var round = 0; round < 50; round++)
        {
            // Signing stays outside the measured time, which covers only the request and its
            // reply.
            var body = client.Sign(new RequestStartupServiceGetData());
            var start = Stopwatch.GetTimestamp();
            size = (await client.PostBatchAsync(body)).Length;
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        report.Figure("the first start-up request, its code still to be compiled", times[0], "ms");
        // Order leaves the list itself unsorted, so times[0] is still the first request. Of 50
        // times, index 25 takes the upper of the two middle ones.
        report.Figure($"a start-up request ({size / 1024} KB), median", times.Order().ElementAt(times.Count / 2), "ms", 30);
    }

    private static async Task MeasureChangesAsync(Report report, WireClient client)
    {
        var workshop = (await client.StartupAsync()).city_map.entities.First(entity => entity.type == "production").id;
        var changes = new List<double>();
        for (var round = 0; round < 50; round++)
        {
            // Even rounds cancel and odd rounds start, so each start follows a cancel in the same
            // workshop. The median is taken over 25 requests of each kind together.
            ServerRequest request = round % 2 == 0
                ? new RequestCityProductionServiceCancelProduction(workshop, 0)
                : new RequestCityProductionServiceStartProductions([workshop], 1, 1);
            var start = Stopwatch.GetTimestamp();
            await client.DoAsync(request);
            changes.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        report.Figure("a request that changes the city, median", changes.Order().ElementAt(changes.Count / 2), "ms");
    }

    private static async Task MeasureCrowdAsync(Report report, LocalWorld world, ConcurrentQueue<Exception> errors)
    {
        // Without this option, the player who opens the gate could run the waiting players' code
        // inside TrySetResult before going on with its own.
        var everybodyIsIn = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // Counts the players still to connect. They share it across threads, hence the Interlocked
        // decrement; the one that brings it from 1 to 0 opens the gate.
        var outside = Players;
        var watch = Stopwatch.StartNew();
        await Task.WhenAll(Enumerable.Range(0, Players).Select(async number =>
        {
            using var client = new WireClient(world.Address);
            try
            {
                await client.RegisterAsync(number % 2 == 0 ? "humans" : "elves");
                var city = (await client.StartupAsync()).city_map.entities;
                using var socket = await WireSocket.ConnectAsync(client);
                if (Interlocked.Decrement(ref outside) == 0)
                    everybodyIsIn.TrySetResult();
                await everybodyIsIn.Task;
                await PlayAsync(world, client, socket, city);
            }
            catch (Exception error)
            {
                errors.Enqueue(error);
                // A player who fails before the decrement would keep the count above zero and
                // leave the others waiting forever. Opening the gate lets them play on, though
                // perhaps before everybody is in.
                everybodyIsIn.TrySetResult();
            }
        }));

        report.Figure(
            $"{Players} players at once, from registration to {RoundsPerPlayer} rounds of play", watch.Elapsed.TotalSeconds, "s");
        // With an empty queue the message is null, and TrimEnd removes the space left behind.
        report.Figure($"errors among them {errors.FirstOrDefault()?.Message}".TrimEnd(), errors.Count, "", 0);
    }

    private static async Task PlayAsync(LocalWorld world, WireClient client, WireSocket socket, List<CityMapEntityVO> city)
    {
        // Zip stops at the shorter sequence, so a city with only three homes would play three
        // rounds, not five.
        var workshops = city.Where(entity => entity.type == "production").Take(RoundsPerPlayer);
        foreach (var (workshop, home) in workshops.Zip(city.Where(entity => entity.type == "residential")))
        {
            await client.DoAsync(new RequestCityProductionServicePickupProduction([workshop.id, home.id]));
            await client.DoAsync(new RequestCityProductionServiceCancelProduction(workshop.id, 0));
            await client.DoAsync(new RequestCityProductionServiceStartProductions([workshop.id], 1, 1));
        }

        // The grant goes straight to the world, not through a request; the player is done only
        // once a batch has arrived over the socket.
        world.Grant(client.Guest.playerId, "premium", 1);
        client.Decode(await socket.ReceiveBatchAsync());
    }
}
