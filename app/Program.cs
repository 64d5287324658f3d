using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using Tessary.Api.Json;
using Tessary.Client.Core.Accounts.Credentials;
using Tessary.Client.Core.Accounts.Model;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.Tracking.CrashReports;
using Tessary.Client.Game;
using Tessary.Platform.Assets;
using Tessary.Platform.Audio;
using Tessary.Platform.Diagnostics;
using Tessary.Platform.Drawing;
using Tessary.Platform.Scenes;
using Tessary.Platform.Storage;
using Tessary.Platform.Windowing;
using Tessary.World;

namespace Tessary.App;

/// <summary>Opens the window, starts the local world beside it and runs the client until the window closes.</summary>
internal static partial class Program
{
    private static readonly TaskCompletionSource<bool> WindowClosed = new();

    private static Speech speech = null!;
    private static volatile Stage? running;
    private static volatile string? worldProblem;
    private static volatile string? damagedBundle;
    private static volatile CopyOffer? copyOffered;
    private static volatile bool isAsking;
    private static bool hasToldOfDamage;

    private static int Main(string[] arguments)
    {
        WireCulture.Use();
        if (arguments is ["--help" or "-h"])
            return Explain(Console.Out, AppOptions.Usage, 0);

        AppOptions options;
        try
        {
            options = AppOptions.Parse(arguments);
        }
        catch (FormatException mistake)
        {
            return Explain(Console.Error, $"{mistake.Message}\n{AppOptions.Usage}", 2);
        }

        speech = new Speech(options.DataFolder);
        return MayStart() ? Run(options) : 1;
    }

    private static int Explain(TextWriter console, string text, int exitCode)
    {
        ConsoleLogOutput.TryWriteLine(console, text);

        // The published program for Windows has no console, so a message box shows the text. Dashes replace the runs of spaces
        // that align columns in a console.
        if (Console.OpenStandardOutput() == Stream.Null)
            WindowHost.Say("Tessary", Columns().Replace(text, " – "), isProblem: exitCode != 0);
        return exitCode;
    }

    [GeneratedRegex(@"(?<=\S) {2,}")]
    private static partial Regex Columns();

    private static int Run(AppOptions options)
    {
        using var claim = ClaimDataFolder(options.DataFolder);
        if (claim is null)
            return 1;
        Painter.PrepareInBackground();
        var hadWorld = options.WorldAddress is null && LocalWorld.ExistsIn(options.DataFolder);
        var door = options.WorldAddress is null ? Task.Run(() => new WorldDoor(options.DataFolder)) : null;
        var world = door is null
            ? Task.FromResult<LocalWorld?>(null) : Task.Run(async () => await StartWorld(options, await door));
        var window = new WindowOptions
        {
            Title = "Tessary",
            Icon = "sprites/ui/emblem.webp",
            Size = options.WindowSize,
            FullScreen = options.FullScreen,
            UseOpenGl = options.UseOpenGl,
            Stage = new StageOptions { DataFolder = options.DataFolder },
        };
        using var onInterrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Quit);
        using var onTerminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Quit);
        using var onTerminalClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Quit);
        try
        {
            var exitCode = WindowHost.Run(window, stage =>
            {
                // Makes the game as loud as other programs: -23 LUFS.
                stage.Get<AudioMixer>().Volume = 1.5f;
                stage.Get<ServerSettings>().IsInThisProgram = door is not null;
                stage.Get<ServerSettings>().OfferedMarkets = LocalWorld.OfferedMarkets;
                StartClient(stage, options, door?.Result.Address, world, hadWorld);
            });
            if (worldProblem is null)
                return exitCode;
            Complain(worldProblem);
            return 1;
        }
        finally
        {
            WindowClosed.SetResult(false);
            world.Result?.DisposeAsync().AsTask().Wait();
            door?.Result.Dispose();
        }
    }

    /// <summary>
    /// True if all files are there, or if the player wants to play without some of the content. If not, a box has said what is
    /// missing and what to do.
    /// </summary>
    private static bool MayStart()
    {
        // Windows opens a zip file like a folder, and unpacks only the program itself when it is started from there.
        if (!Directory.Exists(FolderSource.Shipped.Folder))
            Complain(speech.Say("Unpack the whole folder first. Tessary needs all that lies beside it."));
        else if (FileList.FindDamage(AppContext.BaseDirectory) is not { } file)
            return CanDraw();
        else if (file.Contains('/'))
            return !AskToQuit(file);
        else
            // Without the list, nobody knows whether the library that opens windows is whole.
            Complain(DescribeDamage(file), canOpenWindows: file != FileList.Name && !file.Contains("SDL3"));
        return false;
    }

    // The library that draws needs one that some systems lack.
    private static bool CanDraw()
    {
        if (!OperatingSystem.IsLinux() || NativeLibrary.TryLoad("libfontconfig.so.1", out _))
            return true;
        Complain(speech.Say("Tessary needs the library fontconfig. On Debian and Ubuntu: sudo apt install libfontconfig1"));
        return false;
    }

    private static IDisposable? ClaimDataFolder(string folder)
    {
        try
        {
            if (FolderClaim.Take(folder) is { } claim)
                return claim;
            Complain(speech.Say(
                $"Tessary already uses the folder {folder}. Play on in its window; a second city needs its own --data FOLDER."));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Complain(speech.Say(
                $"The folder {folder} cannot be written. Free some space on its disk or make it writable, or choose another with --data FOLDER."));
        }

        return null;
    }

    private static void Complain(string problem, bool canOpenWindows = true)
    {
        ConsoleLogOutput.TryWriteLine(Console.Error, problem);
        WindowHost.Say(speech.Say("Tessary cannot start"), problem, canOpenWindows: canOpenWindows);
    }

    /// <summary>
    /// Quits as if the window were closed, so that queued requests are still sent. A second signal ends the program immediately,
    /// and so does the first one while the main thread waits for the answer to a question.
    /// </summary>
    private static void Quit(PosixSignalContext signal)
    {
        signal.Cancel = !isAsking && running is { QuitRequested: false };
        running?.RequestQuit();
    }

    /// <param name="ownAddress">The address of the world inside this process. Null if there is none.</param>
    /// <param name="hadWorld">Whether an earlier run has saved this world.</param>
    private static void StartClient(Stage stage, AppOptions options, string? ownAddress, Task<LocalWorld?> world, bool hadWorld)
    {
        running = stage;
        CredentialStore.Current.SystemVault = new SystemVault(stage.DataFolder);
        var logins = stage.Get<SavedLogins>();
        if (options.WorldAddress is { } other)
            logins.Use(other.Authority, hasOwnWorld: LocalWorld.ExistsIn(stage.DataFolder));
        else
            logins.MarkAsOwner = id => world.ContinueWith(started => started.Result?.MarkAsOwner(id), TaskScheduler.Default);
        if (hadWorld)
            logins.ResumeOwner = () => ResumeOwner(world);
        var reports = stage.Get<CrashReportFiles>();
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => reports.Record((Exception)crash.ExceptionObject, fatal: true);
        stage.On(FramePhase.Input, OfferCopy);
        stage.On(FramePhase.Input, TellOfDamage);
        GameClient.Launch(ownAddress ?? options.WorldAddress!.AbsoluteUri);
        if (worldProblem is not null)
            stage.RequestQuit();
    }

    /// <inheritdoc cref="SavedLogins.ResumeOwner"/>
    private static (string Market, string? Token)? ResumeOwner(Task<LocalWorld?> world)
    {
        // The world may be damaged. It then waits until the player has answered a question, which only this thread can show.
        while (!world.Wait(TimeSpan.FromMilliseconds(10)))
            OfferCopy();
        return world.Result?.ResumeOwner();
    }

    private static async Task<LocalWorld?> StartWorld(AppOptions options, WorldDoor door)
    {
        var world = new WorldOptions
        {
            DataFolder = options.DataFolder,
            Door = door,
            StartingWorld = options.StartingWorld,
            FirstEvent = options.FirstEvent,
            PauseBetweenEvents = TimeSpan.FromMinutes(1),
            IntroductionsADay = 2,
            OnFailure = Record,
        };
        try
        {
            try
            {
                return await LocalWorld.StartAsync(world);
            }
            catch (DamagedWorldException damage) when (damage.CopyFrom is { } made && AskForCopy(made))
            {
                LocalWorld.GoOnFromCopy(options.DataFolder);
                return await LocalWorld.StartAsync(world);
            }
        }
        catch (Exception failure)
        {
            if (failure is IOException or UnauthorizedAccessException)
                worldProblem = $"{speech.Say("The local world cannot start.")} {speech.Say(failure.Message)}";
            else
            {
                ConsoleLogOutput.TryWriteLine(Console.Error, $"{failure}");
                worldProblem = DescribeDamage(failure.GetBaseException().Message.Split(". ")[0]);
            }

            // Closes the world's address, so that the client's requests fail at once. Before the client quits, it waits for them.
            door.Dispose();
            running?.RequestQuit();
            return null;
        }
    }

    private static void Record(Exception failure)
    {
        ConsoleLogOutput.TryWriteLine(Console.Error, $"{failure}");

        // The world reports a damaged bundle of game files as an `InvalidDataException`. Such damage can leave the world map
        // without land, for example.
        if (failure is InvalidDataException)
            damagedBundle ??= failure.Message;
    }

    /// <summary>
    /// Asks the player whether to go on from the last undamaged copy of the saved world. The main thread shows the question,
    /// while this method waits for the answer. Closing the game's window means no.
    /// </summary>
    private static bool AskForCopy(DateTimeOffset made)
    {
        var asked = new TaskCompletionSource<bool>();
        copyOffered = new CopyOffer(made, asked);
        return Task.WhenAny(asked.Task, WindowClosed.Task).Result.Result;
    }

    private static void OfferCopy()
    {
        if (copyOffered is not var (made, asked))
            return;
        copyOffered = null;
        // Replaces the narrow no-break space in times, which some systems' message boxes cannot show. A usual no-break space
        // keeps a German date such as "3. Januar" in one line.
        var day = made.ToLocalTime().ToString("f", speech.Culture).Replace('\u202F', ' ').Replace(". ", ".\u00A0");
        asked.SetResult(Ask(
            speech.Say($"The saved world is damaged. You can go on from a copy of {day}; the damaged file is kept."),
            speech.Say("Go on from the copy"),
            speech.Say("Quit")));
    }

    /// <summary>
    /// Tells the player once that files of the game are damaged, and offers to quit. Depending on the files, the game may still
    /// be playable, or may not even show its first screen. If no message box can be shown, the game goes on.
    /// </summary>
    private static void TellOfDamage()
    {
        if (hasToldOfDamage || (running!.Get<ContentMistakes>().First ?? damagedBundle) is not { } mistake)
            return;

        // Shows only the part before the first colon. The reason after it is meant for developers, who find it in the log.
        if (AskToQuit(mistake.Split(": ")[0]))
            running.RequestQuit();
    }

    private static bool AskToQuit(string damage)
    {
        hasToldOfDamage = true;
        var problem = DescribeDamage(damage);
        ConsoleLogOutput.TryWriteLine(Console.Error, problem);
        return Ask(problem, speech.Say("Quit"), speech.Say("Play anyway"), isAcceptedByReturn: false);
    }

    private static bool Ask(string question, string yes, string no, bool isAcceptedByReturn = true)
    {
        isAsking = true;
        var accepts = WindowHost.Ask("Tessary", question, yes, no, isAcceptedByReturn);
        isAsking = false;
        return accepts;
    }

    private static string DescribeDamage(string found) => speech.Say(
        $"Files of the game are damaged or missing. Get its whole folder anew; your cities stay. This was found first: {found}");

    /// <summary>A copy of the damaged world, and the player's answer whether to go on from it.</summary>
    private sealed record CopyOffer(DateTimeOffset Made, TaskCompletionSource<bool> Asked);
}
