using System.Collections.Concurrent;
using Microsoft.Extensions.Time.Testing;
using Tessary.Api.Services;
using Tessary.World.Storage;

namespace Tessary.World.Tests;

/// <summary>
/// Damages the files of a saved world at random, and checks that the player can play on. The files come from a world that was
/// stopped properly or has crashed. They include two older copies, from which the world can be restored.
/// </summary>
public sealed class SpoiledWorld : IDisposable
{
    private const int Sector = 512, Page = 4096, Trails = 3;
    private const string Older = "world.db.copy", Newer = "world.db.copy2";

    private readonly string folder = Directory.CreateTempSubdirectory("tessary-world").FullName;
    private readonly string password = $"{Guid.NewGuid():n}{Guid.NewGuid():n}";
    private readonly FakeTimeProvider clock = new();
    private readonly ConcurrentQueue<Exception> failures = [];
    private readonly List<SortedDictionary<string, byte[]>> saves = [];

    /// <summary>How often the world had to be restored from a copy.</summary>
    public int Restored { get; private set; }

    public static async Task<SpoiledWorld> FoundAsync()
    {
        var spoiled = new SpoiledWorld();
        await spoiled.PlayAsync();
        return spoiled;
    }

    /// <summary>Damages the files and plays on. Returns what went wrong, or null if nothing did.</summary>
    public async Task<string?> TryAsync(int seed)
    {
        var chance = new Random(seed);
        var save = saves[chance.Next(saves.Count)];
        Array.ForEach(Directory.GetFiles(folder), File.Delete);
        foreach (var (name, content) in save)
            await File.WriteAllBytesAsync(Path.Combine(folder, name), content);

        // Sometimes damages one of the copies as well, but never both, because nothing could be restored then.
        List<string> spoiled = [save.Keys.Where(name => !name.Contains("copy")).ElementAt(chance.Next(save.Count - 2))];
        if (chance.Next(4) == 0)
            spoiled.Add(chance.Next(2) == 0 ? Older : Newer);
        var damage = $"Seed {seed}, " + string.Join(" and ", spoiled.ConvertAll(name => $"{name}: {Spoil(name, chance)}"));
        var copies = new[] { Older, Newer }.ToDictionary(name => name, name => File.ReadAllBytes(Path.Combine(folder, name)));
        failures.Clear();
        try
        {
            var (world, isRestored) = await StartSomehowAsync();
            await using (world)
            {
                // All changes in a damaged log may be lost.
                var least = isRestored ? spoiled.Contains(Newer) ? 1 : 2 : spoiled[0] == Database.FileName ? Trails : 0;
                if (await LayTrailAsync(world) is var found && found < least)
                    return $"{damage}: {found} trails of {least} are left.";
            }

            new WorldCopies(folder).Make();
            Restored += isRestored ? 1 : 0;

            // Deletes the new copy, to see whether a good older copy is still there.
            foreach (var (name, before) in copies)
            {
                if (!before.AsSpan().SequenceEqual(File.ReadAllBytes(Path.Combine(folder, name))))
                    File.Delete(Path.Combine(folder, name));
            }

            return new WorldCopies(folder).MadeAt is null ? $"{damage}: no good copy is left." : null;
        }
        catch (Exception failure)
        {
            return $"{damage}: {failure}\n{string.Join('\n', failures)}";
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private string Spoil(string name, Random chance)
    {
        var file = Path.Combine(folder, name);
        var bytes = File.ReadAllBytes(file);
        var (place, size) = (Written(), chance.Next(2) == 0 ? Sector : Page);
        var block = bytes.AsSpan(place / size * size, Math.Min(size, bytes.Length - place / size * size));
        var what = $"{size} bytes around {place}";
        switch (chance.Next(8))
        {
            case 0:
                what = $"cut at {place}";
                bytes = bytes[..place];
                break;
            case 1:
                block.Clear();
                break;
            case 2:
                chance.NextBytes(block);
                break;
            case 3:
                bytes.AsSpan(chance.Next(bytes.Length / size) * size, block.Length).ToArray().CopyTo(block);
                break;
            default:
                what = "bits of";
                for (var flips = chance.Next(1, 4); flips > 0; flips--)
                {
                    // The header is hit more often than its size suggests, because it matters most.
                    place = chance.Next(4) == 0 ? chance.Next(100) : Written();
                    bytes[place] ^= (byte)(1 << chance.Next(8));
                    what += $" {place}";
                }

                break;
        }

        File.WriteAllBytes(file, bytes);
        return what;

        // Returns a byte that is not zero, because small worlds consist mostly of empty pages.
        int Written()
        {
            var at = chance.Next(bytes.Length);
            while (bytes[at] == 0)
                at = chance.Next(bytes.Length);
            return at;
        }
    }

    private async Task PlayAsync()
    {
        for (var i = 0; i < Trails; i++)
        {
            if (i > 0)
                new WorldCopies(folder).Make();
            clock.Advance(TimeSpan.FromMinutes(1));

            // Removes free pages, because damage to them has no effect.
            using (var database = new Database(folder))
                database.Execute("VACUUM");
            await using var world = await StartAsync();
            await LayTrailAsync(world);
            if (i == Trails - 1)
                saves.Add(Read());
        }

        saves.Add(Read());
    }

    private SortedDictionary<string, byte[]> Read()
    {
        var files = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        foreach (var file in Directory.GetFiles(folder, "world.db*")
            .Where(file => !file.EndsWith("-shm", StringComparison.Ordinal)))
        {
            // The world may still have the file open.
            using var stream = File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            stream.ReadExactly(files[Path.GetFileName(file)] = new byte[stream.Length]);
        }

        return files;
    }

    private async Task<(LocalWorld World, bool IsRestored)> StartSomehowAsync()
    {
        try
        {
            return (await StartAsync(), false);
        }
        catch (DamagedWorldException damage) when (damage.CopyFrom is not null)
        {
            LocalWorld.GoOnFromCopy(folder);
            return (await StartAsync(), true);
        }
    }

    private Task<LocalWorld> StartAsync() => LocalWorld.StartAsync(
        new() { DataFolder = folder, Clock = clock, StartingWorld = StartingWorld.AfterTutorial, OnFailure = failures.Enqueue });

    /// <summary>Logs in again, builds another trail, and returns how many trails there were before.</summary>
    private async Task<int> LayTrailAsync(LocalWorld world)
    {
        using var player = new WireClient(world.Address) { Password = password };
        await player.RegisterAsync();
        var laid = (await player.StartupAsync())
            .city_map.entities.Count(entity => entity is { cityentity_id: "S_Humans_Trail", x: >= 25 });
        await player.DoAsync(new RequestCityMapServicePlaceBuilding("S_Humans_Trail", 25 + laid, 0));
        return laid;
    }
}
