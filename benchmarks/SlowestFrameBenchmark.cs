using System.Runtime.InteropServices;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Benchmarks;

/// <summary>
/// Measures the slowest frame after a window over the city closes, and after the player begins or stops moving buildings. Counts
/// the processor time of the main thread, because the player does not wait for the others. The baseline is a frame of the city
/// in which nothing happens.
/// </summary>
internal sealed class SlowestFrameBenchmark : IBenchmark
{
    private const int Rounds = 5, FramesToWatch = 50, ClockOfThisThread = 3;

    // The painter keeps copies of pictures. After this many frames, it has freed all that were not drawn meanwhile.
    private const int FramesToForget = 600;

    public void Run(Report report)
    {
        using var session = new Session();
        using var pause = new ManualResetEventSlim();
        Play(FramesToForget);
        var ordinary = Enumerable.Range(0, FramesToWatch).Min(_ => Time(session.WholeFrame));
        Measure("closing a window", 9, () => Open(FramesToWatch), session.Get<CloseAllDialogsCommand>().Execute);
        Measure("closing it after a while", 10, () => Open(FramesToForget), session.Get<CloseAllDialogsCommand>().Execute);
        Measure("beginning to move buildings", 4, () => Enter(CityActionState.DEFAULT), () => Enter(CityActionState.MOVE_ENTITY));
        Measure("ending it", 4, () => Enter(CityActionState.MOVE_ENTITY), () => Enter(CityActionState.DEFAULT));

        void Measure(string what, double limit, Action prepare, Action change)
        {
            var slowest = Enumerable.Range(0, Rounds).Min(_ =>
            {
                prepare();
                Play(FramesToWatch);
                change();
                return Enumerable.Range(0, FramesToWatch).Max(_ =>
                {
                    // Worker threads finish some pictures only later, and the frame that shows them counts too.
                    pause.Wait(10);
                    return Time(session.WholeFrame);
                });
            });
            report.Figure($"{what} ({slowest:0.0} against {ordinary:0.0} ms)", slowest / ordinary, "×", limit);
        }

        void Open(int frames)
        {
            Play(FramesToForget);
            session.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory);
            Play(frames);
        }

        void Enter(CityActionState<ICityEntity?, ICityEntityConfig?> mode) =>
            session.Get<CityChangeModeSignal.Trigger>().Fire(mode);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
                session.WholeFrame();
        }
    }

    private static double Time(Action action)
    {
        var start = Milliseconds();
        action();
        return Milliseconds() - start;
    }

    private static double Milliseconds()
    {
        var time = new long[2];
        _ = ReadClock(ClockOfThisThread, time);
        return time[0] * 1e3 + time[1] / 1e6;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clock, [Out] long[] secondsAndNanoseconds);
}
