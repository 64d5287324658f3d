using System.Diagnostics;
using System.Globalization;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Platform.Hosting;
using Tessary.Platform.Injection;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// From the start of a process to its first game state, as a new player has it: cold, with the world starting alongside. The
/// baseline is a process that starts and ends.
/// </summary>
internal sealed class StartupBenchmark : IBenchmark
{
    /// <summary>The first argument of the processes that this benchmark starts.</summary>
    public const string Child = "--startup-child";

    private const int Rounds = 5;

    public void Run(Report report)
    {
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Bare: Measure("bare"), Game: Measure("game"))).ToList();
        var (bare, game) = (rounds.Min(round => round.Bare.Milliseconds), rounds.Min(round => round.Game.Milliseconds));
        report.Figure("a process that does nothing", bare, "ms");
        report.Figure("from the start of the process to the first state", game, "ms");
        report.Figure("the first state against the bare process", game / bare, "×", limit: 25);
        report.Figure("allocated by then, the world included", rounds.Min(round => round.Game.Bytes) / 1e6, "MB", limit: 60);
    }

    /// <summary>Writes the bytes allocated so far, as soon as it has done its work.</summary>
    public static int RunChild(string work)
    {
        if (work == "game")
            ReachFirstState(Announce);
        else
            Announce();
        return 0;
    }

    private static void Announce() => Console.WriteLine(GC.GetTotalAllocatedBytes());

    private static void ReachFirstState(Action reached)
    {
        var starting = Task.Run(() => LocalWorld.StartAsync());
        using var host = new HeadlessHost();
        IGameStateModelDataProvider? model = null;
        host.Stage.Get<InjectionContext.Overrides>().Install = container =>
            model = container.Resolve<IGameStateModelDataProvider>();
        EntryPoint.Launch(starting.Result.Address);
        host.RunUntil(() => model?.CurrentGameState is not null);
        reached();
    }

    private static (double Milliseconds, long Bytes) Measure(string work)
    {
        var start = Stopwatch.GetTimestamp();
        using var child =
            Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Child, work]) { RedirectStandardOutput = true })!;
        var bytes = child.StandardOutput.ReadLine()
            ?? throw new InvalidOperationException("The client never reached a game state.");
        var elapsed = Stopwatch.GetElapsedTime(start);
        child.WaitForExit();
        return (elapsed.TotalMilliseconds, long.Parse(bytes, CultureInfo.InvariantCulture));
    }
}
