/*
 * Runs a world as a console program, or packs the bundles into a folder and ends. Main reads the
 * arguments, registers the signal handlers, starts the world and then waits until a signal
 * completes its task; leaving the block disposes of the world. A damaged world can be replaced by
 * a copy if the user agrees at the terminal. The exit code is 0 after a normal end, 1 after a
 * failure with files or data, and 2 for wrong options.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text.Json;
using Tessary.World.Content;

namespace Tessary.World;

/// <summary>Runs only the world, without the game's client, until the process is interrupted.</summary>
internal static class Program
{
    private const int DefaultPort = 7420;
    private const string Usage = """
        Options: --port NUMBER  --data FOLDER  --seed NUMBER  --start fresh|afterTutorial|headStart|advanced
                 --event SUBTYPE, the currency event that a new world begins with, such as tile_amuni
        Or, to write the bundles and their manifests for a server at that address: --pack FOLDER --address URL
        """;

    /// <summary>
    /// Set by the thread that waits for an answer and read by the signal handlers on another one,
    /// hence volatile.
    /// </summary>
    private static volatile bool isAsking;

    private static async Task<int> Main(string[] arguments)
    {
        WireCulture.Use();
        // Packing needs exactly these four arguments in this order. In another order they reach
        // ReadOptions, which does not know --pack, and the usage is shown.
        if (arguments is ["--pack", var folder, "--address", var address])
            return Pack(folder, address);
        if (ReadOptions(arguments) is not { } options)
        {
            WriteLine(Console.Error, Usage);
            return 2;
        }

        // Without this option, the rest of Main, including the disposal of the world, would run
        // inside the signal handler that sets the result.
        var interrupted = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // Cancel keeps the system from ending the process. The first signal sets the result, so it
        // is cancelled and the world closes in order. A second one finds the result set, is not
        // cancelled, and ends the process at once. The same happens while a question is open,
        // since ReadLine would not notice the task.
        void Interrupt(PosixSignalContext signal) => signal.Cancel = !isAsking && interrupted.TrySetResult();
        // Registered before the start, so a signal during a slow start is kept: the world then
        // closes as soon as it has started.
        using var onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Interrupt);
        using var onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Interrupt);
        try
        {
            await using var world = await StartAsync(options);
            WriteLine(Console.Out, $"The world listens on {world.Address}");
            WriteLine(Console.Out, $"Its data lies in {options.DataFolder}");
            await interrupted.Task;
            return 0;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            WriteLine(Console.Error, failure.Message);
            return 1;
        }
    }

    /// <summary>
    /// The question is asked in the exception filter. If there is no copy or the answer is no, the
    /// exception passes on to Main, which prints its message and returns 1. The second start is not
    /// guarded, so the question comes only once.
    /// </summary>
    private static async Task<LocalWorld> StartAsync(WorldOptions options)
    {
        try
        {
            return await LocalWorld.StartAsync(options);
        }
        catch (DamagedWorldException damage) when (damage.CopyFrom is { } made && AskForCopy(made))
        {
            LocalWorld.GoOnFromCopy(options.DataFolder!);
            return await LocalWorld.StartAsync(options);
        }
    }

    private static bool AskForCopy(DateTimeOffset made)
    {
        Console.Error.Write(
            $"The saved world is damaged. Go on from a copy of {made.ToLocalTime():f}? The damaged file is kept. [y/n] ");
        isAsking = true;
        // At the end of the input the answer is null, which counts as no.
        var answer = Console.ReadLine()?.Trim();
        isAsking = false;
        return answer is "y" or "Y" or "yes";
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
            WriteLine(Console.Error, failure.Message);
            return 1;
        }
    }

    // The terminal may have been closed, or its output may go to a file on a full disk. The world runs on without it.
    private static void WriteLine(TextWriter console, string line)
    {
        try
        {
            console.WriteLine(line);
        }
        catch (Exception unwritable) when (unwritable is IOException or UnauthorizedAccessException)
        {
            // Nobody could read the line.
        }
    }

    /// <summary>
    /// Returns null if an option is unknown or its value is invalid. If an option is given twice, the last one counts.
    /// </summary>
    private static WorldOptions? ReadOptions(string[] arguments)
    {
        var options = new WorldOptions
        {
            Port = DefaultPort,
            DataFolder = WorldOptions.UserDataFolder,
            PauseBetweenEvents = TimeSpan.FromMinutes(1),
            IntroductionsADay = 2,
            OnFailure = failure => WriteLine(Console.Error, $"{failure}"),
        };
        // An option without a value leaves a last chunk of one element, which matches no pattern.
        // So "--port 7420 --seed" is refused as a whole.
        foreach (var pair in arguments.Chunk(2))
        {
            // The port must fit into 16 bits, so 65536 is refused. Enum.TryParse also accepts
            // plain numbers, and IsDefined turns away those that belong to no member. The folder
            // is not checked here; a bad one fails when the world starts.
            var extended = pair switch
            {
                ["--port", var text] when ushort.TryParse(text, CultureInfo.InvariantCulture, out var port) =>
                    options with { Port = port },
                ["--data", var folder] => options with { DataFolder = folder },
                ["--seed", var text] when int.TryParse(text, CultureInfo.InvariantCulture, out var seed) =>
                    options with { Seed = seed },
                ["--start", var text] when Enum.TryParse(text, ignoreCase: true, out StartingWorld start)
                    && Enum.IsDefined(start) => options with { StartingWorld = start },
                ["--event", var subType] when WorldOptions.CurrencyEvents.Contains(subType) =>
                    options with { FirstEvent = subType },
                _ => null,
            };
            if (extended is null)
                return null;
            options = extended;
        }

        return options;
    }
}
