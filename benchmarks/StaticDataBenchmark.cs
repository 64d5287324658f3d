/*
 * Reads the buildings table as JSON from a local world, turns it into records and writes these to
 * memory through the cache's serializer. The two byte arrays hold the same records, so their
 * lengths and their reading times can be compared. The serializer's own setup is timed separately
 * beforehand.
 */
using System.Diagnostics;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Content.Serialization;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// Compares the size and reading time of the largest static table in two formats: that of the client's disk cache, and the JSON
/// that the client downloads.
/// </summary>
internal sealed class StaticDataBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        var json = ReadBuildingsAsync().GetAwaiter().GetResult();
        // Starts before the types are gathered, so searching the assembly for records counts as
        // well.
        var start = Stopwatch.GetTimestamp();
        var serializer = new Serializer(typeof(AbstractVO).Assembly.GetTypes().Where(typeof(AbstractVO).IsAssignableFrom));
        serializer.GetSHA256();
        report.Figure(
            "registering and digesting every record, once a start", Stopwatch.GetElapsedTime(start).TotalMilliseconds, "ms");

        var file = new MemoryStream();
        serializer.Serialize(file, WireJson.Deserialize<List<CityEntityVO>>(json));
        var cached = file.ToArray();
        // The factor 100.0 forces a floating-point division, where whole numbers would lose the
        // fraction.
        report.Figure("the cached buildings, against their JSON", 100.0 * cached.Length / json.Length, "%", limit: 35);
        report.Ratio(
            "reading the cached buildings, against parsing their JSON",
            0.6,
            () => serializer.Deserialize<List<CityEntityVO>>(new SerializedBytes(cached, cached.Length)),
            () => WireJson.Deserialize<List<CityEntityVO>>(json));
    }

    private static async Task<byte[]> ReadBuildingsAsync()
    {
        // The world is disposed only as the method returns, after the table has been read.
        await using var world = await LocalWorld.StartAsync();
        return world.Tables.Read("xml.balancing.city.Buildings");
    }
}
