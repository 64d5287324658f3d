namespace Tessary.Client.Core.Frame.Timing;

/// <summary>
/// A timeout for a server's answer. Time does not count while this program is suspended or the machine is too busy to run it. An
/// answer that arrives during that time can still be read.
/// </summary>
public sealed class ResponseTimeout : IDisposable
{
    private const int Steps = 10;

    private readonly Lock gate = new();
    private readonly TimeProvider clock;
    private readonly TimeSpan step;
    private readonly CancellationTokenSource end;
    private readonly ITimer timer;
    private long stepBegan;
    private int stepsLeft = Steps;
    private bool isOver;

    /// <param name="ended">A token that also cancels <see cref="Token"/>, without waiting for the timeout.</param>
    /// <param name="clock">The system's clock if null.</param>
    public ResponseTimeout(TimeSpan limit, CancellationToken ended = default, TimeProvider? clock = null)
    {
        this.clock = clock ?? TimeProvider.System;
        step = limit / Steps;
        end = CancellationTokenSource.CreateLinkedTokenSource(ended);
        timer = this.clock.CreateTimer(_ => OnStep(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        BeginStep();
    }

    /// <summary>Is cancelled when the time is up.</summary>
    public CancellationToken Token => end.Token;

    /// <summary>Restarts the timeout.</summary>
    public void Renew()
    {
        lock (gate)
            stepsLeft = Steps;
    }

    public void Dispose()
    {
        lock (gate)
            isOver = true;
        timer.Dispose();
        end.Dispose();
    }

    private void BeginStep()
    {
        stepBegan = clock.GetTimestamp();
        timer.Change(step, Timeout.InfiniteTimeSpan);
    }

    private void OnStep()
    {
        lock (gate)
        {
            if (isOver)
                return;

            // The timeout is divided into short steps. A step that took much too long does not count, because this machine was
            // busy or asleep, and the delay is not the server's fault.
            if (clock.GetElapsedTime(stepBegan) < 2 * step)
                stepsLeft--;
            if (stepsLeft > 0)
                BeginStep();
            else
                _ = end.CancelAsync();
        }
    }
}
