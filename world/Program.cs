using System.Runtime.InteropServices;
using System.Text.Json;
using Microsoft.Extensions.Configuration;
using Tessary.World.Content;

namespace Tessary.World;

/// <summary>Runs the world on its own until it is interrupted.</summary>
internal static class Program
{
    private const int DefaultPort = 7420;
    private const string Usage = """
        Options: --port NUMBER  --data FOLDER  --seed NUMBER  --start fresh|afterTutorial|headStart|advanced
                 --event SUBTYPE, the currency event that a new world begins with, such as tile_amuni
        Or, to write the bundles and their manifests for a server at that address: --pack FOLDER --address URL
        """;

    private static async Task<int> Main(string[] arguments)
    {
        if (arguments is ["--pack", var folder, "--address", var address])
            return Pack(folder, address);
        if (ReadOptions(arguments) is not { } options)
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        var interrupted = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        void Interrupt(PosixSignalContext signal) => signal.Cancel = interrupted.TrySetResult();
        using var onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Interrupt);
        using var onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Interrupt);
        try
        {
            await using var world = await LocalWorld.StartAsync(options);
            Console.WriteLine($"The world listens on {world.Address}");
            Console.WriteLine($"Its data lies in {options.DataFolder}");
            await interrupted.Task;
            return 0;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }

    private static int Pack(string folder, string address)
    {
        try
        {
            new AssetShelf().WriteTo(folder, address);
            return 0;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            Console.Error.WriteLine(failure.Message);
            return 1;
        }
    }

    private static WorldOptions? ReadOptions(string[] arguments)
    {
        if (arguments.Chunk(2).Any(pair => pair is not ["--port" or "--data" or "--seed" or "--start" or "--event", _]))
            return null;
        var given = new ConfigurationBuilder().AddCommandLine(arguments).Build();
        try
        {
            return new WorldOptions
            {
                Port = given.GetValue<ushort>("port", DefaultPort),
                DataFolder = given["data"] ?? WorldOptions.UserDataFolder,
                Seed = given.GetValue("seed", Random.Shared.Next()),
                FirstEvent = given["event"] is var asked && (asked is null || WorldOptions.CurrencyEvents.Contains(asked))
                    ? asked
                    : throw new InvalidOperationException($"There is no event {asked}."),
                PauseBetweenEvents = TimeSpan.FromMinutes(1),
                IntroductionsADay = 2,
                StartingWorld = given.GetValue("start", StartingWorld.Fresh),
                OnFailure = Console.Error.WriteLine,
            };
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }
}
